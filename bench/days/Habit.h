#pragma once

class Fan;

/// What a fan, a made-up user, does every day with one feature of the game. Each habit has a file of its own in
/// `habits/`:
///
///     static const Habit kOpensPacks(Habit::Open, [](Fan& fan) { ... });
struct Habit {
  /// The parts of a fan's day, in this order. A fan goes shopping before `Field`, where the lineup is set, and makes
  /// new cards and badges of the spare cards in `Craft`, before `Grow` uses up the rest. Only `Play` and `Claim` count
  /// as earning.
  enum Time { Play, Claim, Open, Field, Craft, Grow };
  using Function = void (*)(Fan& fan);

  Habit(Time time, Function live) : time(time), live(live), next(std::exchange(first, this)) {}

  Time time;
  Function live;
  const Habit* next;
  static inline const Habit* first = nullptr;
};

/// Something that a fan could buy for gold now. Of all offers that they can pay, a fan takes the one that adds most
/// power to the team for its price, again and again:
///
///     static const Purchase kPacks([](Fan& fan) { return Purchase::Offer{7000, power, [&] { ... }}; });
struct Purchase {
  struct Offer {
    /// An offer that helps to raise the favourite card. A single step adds next to no power, so the offer counts with
    /// what this much gold adds on average on the whole way up.
    static Offer ForFavourite(double gold, std::function<void()> buy) {
      constexpr double kGoldForAPoint = 3700;
      return {gold, gold / kGoldForAPoint, std::move(buy)};
    }

    double gold = 0, power = 0;
    std::function<void()> buy;
  };
  /// Returns the best offer; empty if there is nothing to buy.
  using Function = std::optional<Offer> (*)(Fan& fan);

  Purchase(Function find) : find(find), next(std::exchange(first, this)) {}

  Function find;
  const Purchase* next;
  static inline const Purchase* first = nullptr;
};
