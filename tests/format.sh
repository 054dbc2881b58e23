#!/usr/bin/env bash
# format.sh   names the sources that clang-format would change; `tests/format.sh -i` changes them
set -euo pipefail
cd "$(dirname "$0")/.."
check=(--dry-run -Werror)
git ls-files -co --exclude-standard '*.cpp' '*.h' | xargs -P "$(nproc)" -n 100 clang-format-14 "${@:-${check[@]}}"
