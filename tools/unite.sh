#!/usr/bin/env bash
# unite.sh FILE SOURCE...   writes the FILE that compiles these sources together
set -euo pipefail
file=$1
shift
# The headers come first, so that a `using` in one source cannot change what the header of another one means.
{
  sed -nE '/^#include (<.*>|".*\.h")/p' "$@" | awk '!seen[$0]++'
  printf '#include "%s"\n' "${@#"$PWD"/}"
} >"$file"
