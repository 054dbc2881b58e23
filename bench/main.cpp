/*
 * Joins the shell, then runs the benchmarks that the command line selects.
 */
#include <benchmark/benchmark.h>

#include "shell/Shell.h"

int main(int count, char** arguments) {
  benchmark::Initialize(&count, arguments);
  Shell::Join();
  benchmark::RunSpecifiedBenchmarks();
}
