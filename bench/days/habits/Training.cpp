#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/utility/SearchUtility.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/training/TrainingPrices.h"
#include "team/growth/training/TrainingResultInfo.h"

using namespace Net::GProtocol;

namespace {

void Run(Fan& fan, const PlayerBase& card, TrainingPhase phase, int points) {
  Fan::Must(OnSend_R_TEAMCARD_TRAINING(card.uniqueID, phase, points, TrainingGrade::Nomal, 1, 0,
                                       TrainingPrice::OfReset(phase).cost()));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAMCARD_TRAINING);
  CardChange change;
  StatValues gains{};
  TrainingResultInfo info;
  Fan::Must(OnRecv_A_TEAMCARD_TRAINING(in, phase, change, gains, info));
  fan.Used("training");
}

/// Trains all players in the lineup, phase by phase, until the training points run out.
void Train(Fan& fan) {
  for (int phase = 1; phase < ToInt(TrainingPhase::Max); ++phase) {
    for (const StandIn::LineupPlace& place : std::vector(fan.peers.user.lineup)) {
      Ptr<PlayerBase> card = Manage::Utility::FindPlayerCard(place.uniqueID);
      if (!card || !card->IsTrainingPossible(TrainingPhase{phase})) continue;
      int points = TrainingPrice::OfRun(card->isPitcher(), TrainingPhase{phase}).cost();
      if (points > fan.peers.user.trainingPoints) return;
      Run(fan, *card, TrainingPhase{phase}, points);
    }
  }
}

const Habit kTraining(Habit::Grow, &Train);

}  // namespace
