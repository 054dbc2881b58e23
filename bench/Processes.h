#pragma once

#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

/// A client and a match are process-wide, so each result is filled in by a process of its own. A `Result` holds no
/// pointer.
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
