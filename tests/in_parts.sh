#!/usr/bin/env bash
# in_parts.sh PROGRAM N   runs a test program as N processes side by side, each with its share of the tests
set -u
folder=$(mktemp -d)
trap 'rm -rf "$folder"' EXIT
for ((part = 0; part < $2; ++part)); do
  GTEST_TOTAL_SHARDS=$2 GTEST_SHARD_INDEX=$part "$1" >"$folder/$part" 2>&1 &
  processes[part]=$!
done
failed=0
for ((part = 0; part < $2; ++part)); do
  wait "${processes[part]}" || failed=1
  cat "$folder/$part"
done
exit $failed
