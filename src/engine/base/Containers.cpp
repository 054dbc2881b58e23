#include "engine/base/Containers.h"

std::vector<int> SortedOrder(int count, const std::function<int(int, int)>& compare) {
  std::vector<int> order(count), merged(count);
  std::iota(order.begin(), order.end(), 0);
  auto isBefore = [&](int a, int b) { return compare(b, a) > 0; };
  for (int run = 1; run < count; run *= 2) {
    for (int start = 0; start < count; start += 2 * run) {
      auto middle = order.begin() + std::min(start + run, count);
      auto end = order.begin() + std::min(start + 2 * run, count);
      std::merge(order.begin() + start, middle, middle, end, merged.begin() + start, isBefore);
    }
    order.swap(merged);
  }
  return order;
}
