#!/usr/bin/env bash
# format.sh   names the sources that clang-format would change; `tests/format.sh -i` changes them
set -euo pipefail
cd "$(dirname "$0")/.."
# Each version formats a little differently. Debian 12 and 13 both have this one.
command -v clang-format-19 >/dev/null || { echo "clang-format-19 is not installed, so nothing was checked"; exit 77; }
check=(--dry-run -Werror)
find bench devtools src standin tests tools \( -name '*.cpp' -o -name '*.h' \) -print0 | xargs -0 -P "$(nproc)" -n 100 clang-format-19 "${@:-${check[@]}}"
