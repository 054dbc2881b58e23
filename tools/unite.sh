#!/usr/bin/env bash
# unite.sh FILE SOURCE...   writes a FILE that includes these sources, so that they are compiled together
set -euo pipefail
file=$1
shift
# All headers are included first, so that a `using` in one source cannot change the meaning of another one's header.
{
  sed -nE '/^#include (<.*>|".*\.h")/p' "$@" | awk '!seen[$0]++'
  printf '#include "%s"\n' "${@#"$PWD"/}"
} >"$file"
