#pragma once

#include "net/Request.h"

/// One load event being read. Its changes are only noted, and made once the whole body has proved good.
class LoadEvent {
 public:
  /// Cards and items come in pieces. Without one of them the login must not complete, even if the last one is good.
  enum class Kind { Whole, Piece };

  explicit LoadEvent(PacketRead& in, Kind kind = Kind::Whole);
  ~LoadEvent();
  LoadEvent(const LoadEvent&) = delete;

  void Later(std::function<void()> change) { changes_.push_back(std::move(change)); }
  /// A count as `Wire`, then that many entries; `readOne` reads one and gives its change.
  template <std::integral Wire = uint8_t, class ReadOne>
  void Section(ReadOne readOne) {
    for (int left = in_.ReadCount<Wire>(); left > 0; --left) Later(readOne());
  }
  /// Makes this one of the steps that complete the login.
  void CountStep();
  /// The changes not yet made are dropped, and the result is a failure.
  void Fail() { hasFailed_ = true; }
  Net::Result Apply();

 private:
  PacketRead& in_;
  std::vector<std::function<void()>> changes_;
  bool hasFailed_ = false;
  bool isOwed_;
};
