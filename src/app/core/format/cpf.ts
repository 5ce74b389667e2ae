import { digitsOf, formatCpf, isCpf } from '@zq-bc/ports';

export { digitsOf as removeMaskCpf, formatCpf, isCpf as isCPF };
