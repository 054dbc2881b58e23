#pragma once

#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

/// Fills in each result in a process of its own, because a program can only have one client and one match. A `Result`
/// may not contain pointers.
template <class Result>
std::span<Result> FillInProcesses(int count, const std::function<void(int index, Result& result)>& fill) {
  void* shared = mmap(nullptr, count * sizeof(Result), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0);
  if (shared == MAP_FAILED) throw GameError("out of memory");
  std::span results(new (shared) Result[count], count);
  for (int index = 0; index < count; ++index) {
    if (fork() != 0) continue;
    fill(index, results[index]);
    _exit(0);
  }
  for (int status; wait(&status) > 0;) {
    if (WIFSIGNALED(status)) std::fprintf(stderr, "a process crashed: %s\n", strsignal(WTERMSIG(status)));
  }
  return results;
}
