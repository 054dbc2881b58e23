#include "match/modules/homerun/HRDerbyPlayer.h"

#include "app/helpers/Lists.h"
#include "cards/myplayer/MyPlayerBase.h"

namespace Match {

HRDerbyPlayer::HRDerbyPlayer(Ptr<PlayerBase> card, int no, int tID, bool userCtrl)
    : player(std::move(card)), number(no), teamID(tID), isUserCtrl(userCtrl) {
  player->condition = ConditionState::Normal;
}

HRDerbyPlayer::HRDerbyPlayer(Ptr<MyPlayerBase> created, int no, int tID, bool userCtrl)
    : HRDerbyPlayer(created->playerBase, no, tID, userCtrl) {
  myPlayer = std::move(created);
}

int HRDerbyPlayer::playerID() const { return player->playerID(); }
int HRDerbyPlayer::uniqueID() const { return player->uniqueID; }
bool HRDerbyPlayer::isMyPlayer() const { return player->isMyPlayer; }

void HRDerbyPlayer::AddRecord(int count, float distance, int point, int combo) {
  totalCount += count;
  totalPoint += point;
  maxDistance = std::max(maxDistance, distance);
  maxCombo = std::max(maxCombo, combo);
}

Ptr<HRDerbyPlayer> HRDerbyPlayers::GetPlayer(int number) const {
  return FirstOrEmpty(players, [&](const auto& entrant) { return entrant->number == number; });
}

Ptr<HRDerbyPlayer> HRDerbyPlayers::FindUserControlPlayer() const {
  return FirstOrEmpty(players, [](const auto& entrant) { return entrant->isUserCtrl; });
}

void HRDerbyPlayerEx::Reset() {
  result = simulCount = totalCount = 0;
  maxDistance = curDistance = 0;
  remainTime = kDefaultSeconds;
  isResult = false;
}

void HRDerbyPlayerEx::SetHomerun(int count, float distance, int point, int combo) {
  totalCount = count;
  maxDistance = std::max(maxDistance, curDistance = distance);
  maxPoint = std::max(maxPoint, curPoint = point);
  maxCombo = std::max(maxCombo, curCombo = combo);
}

void HRDerbyPlayerEx::SetResult(int noRound, int lead) {
  result = lead;
  remainTime = 0;
  if (!std::exchange(isResult, true)) player->AddRecord(totalCount, maxDistance, curPoint, maxCombo);
  if (lead > 0) player->result = noRound;
}

}  // namespace Match
