#pragma once

/// Brings an index into a list of `max` elements, by clamping or by wrapping round.
class IndexUtil {
 public:
  NESTED_ENUM(Type, int, linear, curcle)
  using Adjust = int (*)(int val, int max);

  explicit IndexUtil(Type type) : adjust(GetFuction(type)) {}

  static Adjust GetFuction(Type type) { return type == Type::curcle ? GetCurcleIndex : GetLinearIndex; }
  static int GetLinearIndex(int val, int max) { return max < 1 ? 0 : std::clamp(val, 0, max - 1); }
  static int GetCurcleIndex(int val, int max) { return max < 1 ? 0 : val % max + (val % max < 0 ? max : 0); }

  Adjust adjust;
};
