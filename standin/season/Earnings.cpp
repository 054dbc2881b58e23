#include "standin/season/Earnings.h"

#include "league/UnitEnum.h"
#include "modes/season/tables/SeasonActionPointTables.h"
#include "modes/season/tables/SeasonRewardTables.h"
#include "standin/Answer.h"
#include "standin/buffs/Benefits.h"
#include "standin/deeds/Deeds.h"
#include "standin/mail/Mails.h"
#include "standin/mail/Paid.h"
#include "standin/season/Missions.h"
#include "standin/shop/Subscriptions.h"
#include "standin/trophies/Trophies.h"
#include "user/trophies/TrophyTBL.h"

namespace StandIn {
namespace {

using enum UnitEnum::PlayerRecord;

struct Outcome {
  uint8_t code;
  int gold, trainingPoints;
};
constexpr Outcome kWin{1, 2600, 50}, kLoss{2, 1000, 30}, kDraw{3, 2000, 30};
constexpr std::pair<UnitEnum::PlayerRecord, int> kGoldForPlay[] = {
    {B_HIT, 30}, {B_Homerun, 100}, {B_StealSuccess, 50}, {P_PStrikeOut, 30}};
constexpr int kGoldForMvp = 500, kDecoys = 4;
constexpr int kNightsRest = 220;

void DrawCards(Peers& peers, const GameInProgress::Settings& settings, bool hasWon, Earnings& earnings) {
  std::vector<ItemUnit> items = SeasonGameRewardItemTBL::GetRewardItems(settings.usedTicket, settings.isQuick, hasWon);
  while (!items.empty() && Count(earnings.decoys) < kDecoys) {
    auto drawn = items.begin() + peers.Roll(Count(items));
    (earnings.pick.isValid() ? earnings.decoys.emplace_back() : earnings.pick) = *drawn;
    items.erase(drawn);
  }
}

/// Moves the condition by one step at most, and more often towards normal than away from it.
uint8_t NextCondition(Peers& peers, int condition) {
  int towards = peers.Roll(ToInt(ConditionState::Max));
  return peers.Roll(2) == 0 ? condition : condition + Compare(towards, condition);
}

}  // namespace

Earnings Earnings::Pay(Peers& peers, User& user, int lead, bool hasMvp) {
  RunningSeason& season = user.Of<Seasons>().current;
  const Lines& lines = season.game.user().lines;
  const Outcome& outcome = lead > 0 ? kWin : lead < 0 ? kLoss : kDraw;
  Earnings it{.result = outcome.code,
              .forResult = season.Scaled(outcome.gold),
              .forMvp = hasMvp ? season.Scaled(kGoldForMvp) : 0,
              .trainingPoints = outcome.trainingPoints,
              .startedAt = season.game.startedAt};
  for (auto [record, gold] : kGoldForPlay) it.forPlay += season.Scaled(gold) * lines.CountOf(ToInt(record));
  for (const auto& row : SeasonActionPointTBL::Rows())
    it.actionPoints += row.actionPoint * lines.CountOf(row.actionType);
  DrawCards(peers, season.game.settings, lead > 0, it);
  Did(user, {.mode = Deed::SeasonGame,
             .isWon = lead > 0,
             .hits = lines.CountOf(ToInt(B_HIT)),
             .homeruns = lines.CountOf(ToInt(B_Homerun)),
             .strikeouts = lines.CountOf(ToInt(P_PStrikeOut))});

  MissionPay mission = season.game.isAllStar() ? MissionPay() : JudgeGameMission(season);
  if (mission.forMission.itemID == kGoldItem) it.forMission = mission.forMission.itemCount;
  it.forCombo = mission.forCombo;
  if (!season.game.isAllStar()) it.playPoints = PlayPoints::Earn(user, PlayPoints::kSeason, season.level, lines);

  it.premiumPercent = PremiumGoldPercent(user);
  it.forPremium = (it.forResult + it.forPlay + it.forMvp) * it.premiumPercent / 100;
  it.forResult = Raised(it.forResult, peers, user, Benefit::SeasonWinGold);
  it.forPlay = Raised(it.forPlay, peers, user, Benefit::SeasonPlayGold);
  it.forMvp = Raised(it.forMvp, peers, user, Benefit::SeasonMvpGold);

  std::vector items{it.pick, it.forCombo, mission.forMission};
  Grant(user, items);
  user.gold += it.forResult + it.forPlay + it.forMvp;
  user.trainingPoints += it.trainingPoints;
  season.actionPoints += it.actionPoints;
  return it;
}

void Earnings::WritePoints(PacketWriter& out, bool withMvp) const {
  out.Write(/*percent, without an event*/ 100, 0, forResult, forPlay);
  if (withMvp) out.Write(forMvp);
  out.Write(forMission, actionPoints, trainingPoints, premiumPercent, forPremium);
}

void Earnings::WriteItems(PacketWriter& out) const {
  out.WriteCount<uint8_t>(pick.isValid() + forCombo.isValid());
  if (pick.isValid()) out.Write(uint8_t{0}, pick.itemID, int(pick.itemCount));
  if (forCombo.isValid()) out.Write(uint8_t{1}, forCombo.itemID, int(forCombo.itemCount));
}

void Earnings::WriteTimes(PacketWriter& out) const { out.Write(startedAt.ToOADate(), DateTime::UtcNow().ToOADate()); }
void Earnings::WriteDecoys(PacketWriter& out) const { out.Write(Units(decoys)); }
void Earnings::WriteEvents(PacketWriter& out) { out.Write(/*both multipliers*/ uint8_t{1}, uint8_t{1}); }

void TirePlayers(Peers& peers, RunningSeason& season) {
  const auto& stamina = season.game.user().stamina;
  for (const MatchPlayer& player : season.game.userTeam().players) {
    if (player.uniqueID == 0) continue;
    CardForm& form = season.forms[player.uniqueID];
    form.condition = NextCondition(peers, form.condition);
    if (stamina.contains(player.playerID)) form.stamina = stamina.at(player.playerID);
  }
}

void RestPitchers(RunningSeason& season, bool isLong) {
  for (auto& [uniqueID, form] : season.forms)
    form.stamina = std::min<int>(isLong ? UINT16_MAX : form.stamina + kNightsRest, MatchPlayer::kFullStamina);
}

std::vector<int> CardsWithForm(const User& user) {
  std::vector<int> ids;
  for (const auto& [uniqueID, form] : user.Of<Seasons>().current.forms) {
    if (HasPlayer(user, uniqueID) && Count(ids) < UINT8_MAX) ids.push_back(uniqueID);
  }
  return ids;
}

void WriteForms(PacketWriter& out, const User& user) {
  out.Write(Counted<uint8_t>(CardsWithForm(user), [&](PacketWriter& writer, int uniqueID) {
    CardForm form = user.Of<Seasons>().current.FormOf(uniqueID);
    writer.Write(uniqueID, uint8_t{0}, form.condition, form.stamina);
  }));
}

void Grant(User& user, std::vector<ItemUnit>& items) {
  std::erase_if(items, std::not_fn(&ItemUnit::isValid));
  for (const ItemUnit& item : items) user.Give(item.itemID, item.itemCount);
}

void GrantByMail(User& user, std::vector<ItemUnit>& items) {
  std::erase_if(items, std::not_fn(&ItemUnit::isValid));
  for (const ItemUnit& item : items) SendMail(user, item, MailKind::Game);
}

std::optional<int> GrantTrophy(User& user, Season::PlayerAwardType award) {
  using enum Season::PlayerAwardType;
  constexpr int kSeasonGroup = 1;
  // The awards in the order of the trophies' kinds, which count from 1.
  constexpr std::array kKinds{None, Season_MVP, Best_Pitcher, Best_Batter, Best_CP};
  int kind = std::ranges::find(kKinds, award) - kKinds.begin() + 1, level = user.Of<Seasons>().current.level;
  const TrophyTBLData* trophy = TrophyTBL::FindRow([&](const TrophyTBLData& row) {
    return row.group == kSeasonGroup && row.kind == kind && row.condition == level;
  });
  if (!trophy) return {};
  user.Of<Trophies>().Win(trophy->UID);
  return trophy->UID;
}

}  // namespace StandIn
