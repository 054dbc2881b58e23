#pragma once

class Fan;

/// What a fan does every day with one feature, by its messages. Each has a file of its own in `habits/`:
///
///     static const Habit kOpensPacks(Habit::Open, [](Fan& fan) { ... });
struct Habit {
  /// In the order of his day; he goes shopping before he fields his team, and makes new cards and badges of those that
  /// are left over before he uses up the rest. Only what he plays and claims for counts as earned.
  enum Time { Play, Claim, Open, Field, Craft, Grow };
  using Function = void (*)(Fan& fan);

  Habit(Time time, Function live) : time(time), live(live), next(std::exchange(first, this)) {}

  Time time;
  Function live;
  const Habit* next;
  static inline const Habit* first = nullptr;
};

/// Something that he could buy for gold now. Of all offers that he can pay he takes the one that adds most power to
/// his team for its price, again and again:
///
///     static const Purchase kPacks([](Fan& fan) { return Purchase::Offer{7000, power, [&] { ... }}; });
struct Purchase {
  struct Offer {
    /// A step on his favourite's road, which is worth what all of it brings: single steps bring next to nothing.
    static Offer ForFavourite(double gold, std::function<void()> buy) {
      constexpr double kGoldForAPoint = 3700;
      return {gold, gold / kGoldForAPoint, std::move(buy)};
    }

    double gold = 0, power = 0;
    std::function<void()> buy;
  };
  /// None when there is nothing to buy.
  using Function = std::optional<Offer> (*)(Fan& fan);

  Purchase(Function find) : find(find), next(std::exchange(first, this)) {}

  Function find;
  const Purchase* next;
  static inline const Purchase* first = nullptr;
};
