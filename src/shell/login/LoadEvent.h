#pragma once

#include "net/Request.h"

/// Reads one of the `E_LOAD_...` messages, which bring the user's data after a login. The changes are collected, and
/// made only once the whole body has proved good.
class LoadEvent {
 public:
  /// Cards and items come in several messages, each of them a `Piece`. If one piece fails, the login must not complete,
  /// even if the last piece is good.
  enum class Kind { Whole, Piece };

  explicit LoadEvent(PacketRead& in, Kind kind = Kind::Whole);
  ~LoadEvent();
  LoadEvent(const LoadEvent&) = delete;

  void Later(std::function<void()> change) { changes_.push_back(std::move(change)); }
  /// Reads a count of type `Wire`, then that many entries; `readOne` reads one entry and returns its change.
  template <std::integral Wire = uint8_t, class ReadOne>
  void Section(ReadOne readOne) {
    for (int left = in_.ReadCount<Wire>(); left > 0; --left) Later(readOne());
  }
  /// Makes this event one of the steps that complete the login.
  void CountStep();
  /// Drops the changes that were not made yet; `Apply` then returns a failure.
  void Fail() { hasFailed_ = true; }
  Net::Result Apply();

 private:
  PacketRead& in_;
  std::vector<std::function<void()>> changes_;
  bool hasFailed_ = false;
  bool isOwed_;
};
