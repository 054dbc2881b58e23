#pragma once

/// A copy of the first element that passes `test`, or the empty value of its type.
template <class List, class Test>
typename List::value_type FirstOrEmpty(const List& list, Test test) {
  auto* found = FindIf(list, test);
  return found ? *found : typename List::value_type{};
}

/// The elements that pass `test`.
template <class T, class Test>
std::vector<T> Those(const std::vector<T>& list, Test test) {
  std::vector<T> found;
  std::ranges::copy_if(list, std::back_inserter(found), test);
  return found;
}

/// The first `count` elements, or all when there are fewer.
template <class T>
std::vector<T> FirstOf(const std::vector<T>& list, int count) {
  return {list.begin(), list.begin() + std::clamp(count, 0, Count(list))};
}
