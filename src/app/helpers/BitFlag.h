#pragma once

/// A set of small numbers, each of which is one bit of `Word`. A number beyond the last bit wraps round to the first.
template <class Word>
struct BitFlag {
  constexpr BitFlag() = default;
  template <std::integral Bits>
  constexpr explicit BitFlag(Bits bits) : value(static_cast<Word>(bits)) {}

  constexpr bool isActive() const { return value != 0; }
  constexpr bool IsActive(int index) const { return (value & Bit(index)) != 0; }
  constexpr bool operator[](int index) const { return IsActive(index); }
  constexpr void Active(int index) { value = Attach(value, index); }
  void Active(const std::vector<int>& indexes) {
    for (int index : indexes) Active(index);
  }
  constexpr void Remove(int index) { value = Detach(value, index); }
  constexpr void Clear() { value = 0; }
  bool operator==(const BitFlag&) const = default;

  static constexpr Word Attach(Word value, int index) { return value | Bit(index); }
  static constexpr Word Detach(Word value, int index) { return value & ~Bit(index); }

  Word value = 0;

 private:
  static constexpr Word Bit(int index) { return Word{1} << (index & (std::numeric_limits<Word>::digits - 1)); }
};

using Bit32Flag = BitFlag<uint32_t>;
using Bit64Flag = BitFlag<uint64_t>;
