#pragma once

namespace StandIn {

class Peers;
class User;

/// What buffs, services and events make better. The kinds of gold from games come first.
GAME_ENUM(Benefit, int, SeasonWinGold, SeasonPlayGold, SeasonMvpGold, VersusGold, TurnVersusGold, HomerunGold,
          ChallengeGold, Discount, Growth, Exchange, MarketFee, Max)

/// True for the kinds of gold that premium services raise.
constexpr bool IsGoldFromGames(Benefit benefit) { return benefit <= Benefit::ChallengeGold; }

/// What one feature adds to its users' benefits. Its source file has one of these:
///
///   static const Promise uniforms([](const Peers&, const User& user, Benefit benefit) { return ...; });
struct Promise {
  /// Returns what the feature adds at this moment, in percent.
  using Function = int (*)(const Peers& peers, const User& user, Benefit benefit);

  Promise(Function percent) : percent(percent), next(std::exchange(first, this)) {}

  Function percent;
  const Promise* next;
  static inline const Promise* first = nullptr;
};

/// The most, in percent, that all promises together may add to a benefit. Prices are made so that up to this limit
/// nobody gains by buying and selling in a circle.
int MostOf(Benefit benefit);

/// What all promises add together, in percent: they are summed up, not multiplied.
int PercentOf(const Peers& peers, const User& user, Benefit benefit);
/// Returns the gold with what the promises add to it.
int64_t Raised(int64_t gold, const Peers& peers, const User& user, Benefit benefit);

}  // namespace StandIn
