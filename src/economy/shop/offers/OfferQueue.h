#pragma once

/// Whether a box of offers may open by itself now: not over another one, and never in a tutorial or an emergency.
bool MayPresent();
/// Pays for the product of a charge id at the store.
void BuyAtStore(int chargeID);

/// Offers that are presented one after another.
template <class Offer>
class OfferQueue {
 public:
  OfferQueue() = default;
  explicit OfferQueue(std::vector<Offer> offers) : waiting_(std::move(offers)) {}

  /// Goes on to the next one that `show` can show; false when none is left.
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
