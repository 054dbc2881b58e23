#pragma once

#include "cards/PlayerEnums.h"
#include "league/UnitEnum.h"

class PlayerBase;
class Texture;
class Widget;

/// The stats of `PlayerAddStat`; `A_Random` is one that is picked at random.
GAME_ENUM(TrainingStat, int, P_Stamina = 0, P_Recovery, P_Spirits, P_Control, P_Speed, P_Movement, P_Power, B_LContact,
          B_RContact, B_Power, B_Throw, B_Speed, B_Defense, B_Eye, A_Random, Max)

namespace TeamManage::Upgrade {
/// Which of the user's cards a list shows.
GAME_ENUM(Category, int, RosterA = 1, RosterB, NonRoster)
}  // namespace TeamManage::Upgrade

/// Calculations that the growth tabs share with the server, which checks their results.
namespace TeamManage::Upgrade::Utility {

/// The rate that stands for 100% in the tables.
constexpr int BASE_PERCENTILE = 100'000'000;

/// The price during a discount of `evtRate` percent, rounded down.
constexpr int64_t Discounted(int64_t cost, int evtRate, int64_t lowest = 0) {
  return std::max((100 - evtRate) * cost / 100, lowest);
}
/// How much of the required experience is gathered, in percent: at most 100, and cut after two decimals.
double PercentOf(int64_t gathered, int64_t required);
/// Returns a line of text for each event that runs. An event is given as the id of its text and its rate, which is 0
/// while it doesn't run.
std::string EventLines(std::initializer_list<std::pair<int, int>> events);
/// The first roster that the card is in, as a category.
Category CategoryOf(const PlayerBase& card);
/// How much the user has of an item, which may be a kind of money.
int64_t OwnedAmount(int itemID);
/// Whether the connection is lost. A repeated action has to stop then; otherwise the user would pay for its next round
/// after the reconnect.
bool IsConnectionLost();
/// If `value`, makes the widget fade out and in, `seconds` each way; otherwise makes it opaque.
void SetBlinking(Widget& widget, bool value, float seconds = 0.5f);

PlayerAddStat ConvertToAddStat(UnitEnum::PlayerStat stat);
/// The stats of a pitcher or of a batter, in the order in which cards list them.
std::array<PlayerAddStat, 7> RoleStats(bool isPitcher);
std::string GetStatName(TrainingStat type);
/// Empty for no grade.
Text GetTrainingGradeName(TrainingGrade grade);
Color GetColor_TrainingGrade(TrainingGrade grade, bool isAlpha);
Ptr<Texture> GetTexture_TrainingIcon(bool isPitcher, TrainingPhase phase);
// Both are 0 for a phase of training that the tables lack.
int GetResetCostByTrainingPhase(TrainingPhase phase);
int GetOriginTrainingPoint(bool isPitcher, TrainingPhase phase);
bool IsPossibleTrainingReset(const Ptr<PlayerBase>& pb, TrainingPhase phase);

}  // namespace TeamManage::Upgrade::Utility
