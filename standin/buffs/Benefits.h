#pragma once

namespace StandIn {

class Peers;
class User;

/// What buffs, services and events make better. A finer one stands beside its kin, and has the same limit.
GAME_ENUM(Benefit, int, SeasonWinGold, SeasonPlayGold, SeasonMvpGold, VersusGold, TurnVersusGold, HomerunGold,
          ChallengeGold, Discount, Growth, Exchange, MarketFee, Max)

/// Which premium services raise, too.
constexpr bool IsGoldFromGames(Benefit benefit) { return benefit <= Benefit::ChallengeGold; }

/// What one feature promises its users; its source file has one of these:
///
///   static const Promise uniforms([](const Peers&, const User& user, Benefit benefit) { return ...; });
struct Promise {
  /// In percent, at this moment.
  using Function = int (*)(const Peers& peers, const User& user, Benefit benefit);

  Promise(Function percent) : percent(percent), next(std::exchange(first, this)) {}

  Function percent;
  const Promise* next;
  static inline const Promise* first = nullptr;
};

/// In percent. However much is running, it betters a thing by no more than that: prices are made so that no circle of
/// purchases and sales pays up to there.
int MostOf(Benefit benefit);

/// All promises together, in percent: they add up, and never multiply.
int PercentOf(const Peers& peers, const User& user, Benefit benefit);
/// That much gold with what the promises add to it.
int64_t Raised(int64_t gold, const Peers& peers, const User& user, Benefit benefit);

}  // namespace StandIn
