#pragma once

/// Whether a box with offers may open without being asked for: not if another one is open, and never in a tutorial or
/// while the platform is under maintenance.
bool MayPresent();
/// Buys the product with that id in `ChargeTBL` at the device's store.
void BuyAtStore(int chargeID);

/// Offers that are shown one after another.
template <class Offer>
class OfferQueue {
 public:
  OfferQueue() = default;
  explicit OfferQueue(std::vector<Offer> offers) : waiting_(std::move(offers)) {}

  /// Moves on to the next offer for which `show` returns true; false if none is left.
  template <class Show>
  bool Next(Show show) {
    while (!waiting_.empty()) {
      current = waiting_.front();
      waiting_.erase(waiting_.begin());
      if (show(*current)) return true;
    }
    current.reset();
    return false;
  }

  std::optional<Offer> current;

 private:
  std::vector<Offer> waiting_;
};
