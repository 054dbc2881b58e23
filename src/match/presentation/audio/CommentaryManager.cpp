#include "match/presentation/audio/CommentaryManager.h"

#include "app/frame/Config.h"
#include "match/actors/PlayerManager.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/presentation/audio/GameSound.h"
#include "match/presentation/audio/SoundDice.h"
#include "match/presentation/audio/tables/CommentatorListTBL.h"
#include "match/presentation/audio/tables/CommentatorTBL.h"
#include "match/records/PlayerRecorder.h"

namespace Instance = Match::Instance;

namespace {

/// True if this group of lines names a park for which the edition `QSL` of the game has no recording.
bool IsLeftOut(int group) {
  constexpr int kWelcome = 500001, kParkName = 500002, kUnnamedPark = 210002;
  return Config::isQSL() && (group == kWelcome || group == kParkName) &&
         Instance::dataMgr->setInfo.stadiumID == kUnnamedPark;
}

}  // namespace

void CommentaryManager::PlayCommentary(CommentatorSoundType Situation, int player, float wait) {
  if (Instance::gameMgr->isAIGame() || !Instance::gameMgr->gameSound.isValid()) return;
  const CommentatorData* data = CommentatorTBL::GetCommentatorData(Situation);
  if (!data || data->Priority < curSoundPriority) return;
  playerID = player;
  if (Situation == CommentatorSoundType::BatterAdmission) LookUpBatter();

  std::deque<std::string> remark;
  for (int group : data->CommentatorList) {
    if (group == 0 || IsLeftOut(group)) continue;
    if (auto line = CommentatorConditionCheck(group)) remark.push_back(std::move(*line));
  }
  if (remark.empty()) return;
  m_SoundList = std::move(remark);
  curSoundPriority = data->Priority;
  silence = wait;
  if (silence <= 0) PlaySound();
}

void CommentaryManager::LookUpBatter() {
  Ref<Match::Player> batter = Instance::gameMgr->playerMgr.batter();
  Ptr<BatterRecord> today = batter ? batter->batterRec() : nullptr;
  m_AtBat = today ? today->AB() : 0;
  m_Hits = today ? today->HIT() : 0;
  m_bHomerun = today && today->GetRecord(BatterRecord::Type::Homerun) > 0;
}

std::optional<std::string> CommentaryManager::CommentatorConditionCheck(int GroupID) const {
  const auto* lines = CommentatorListTBL::GetCommentatorListData(GroupID);
  if (!lines) return {};
  std::vector<const CommentatorListData*> truthful;
  for (const CommentatorListData& line : *lines) {
    if (IsConditionMet(*this, line.Func, line.Param)) truthful.push_back(&line);
  }
  if (truthful.empty()) return {};
  return truthful[SoundDice::Index(Count(truthful))]->FileName;
}

void CommentaryManager::Update() {
  silence = std::max(silence - Time::delta, 0.f);
  if (silence > 0) return;
  if (Instance::gameMgr->gameSound.isPlayingCommentary()) return;
  m_SoundList.empty() ? StopSound() : PlaySound();
}

void CommentaryManager::StopSound() {
  m_SoundList.clear();
  curSoundPriority = 0;
}

void CommentaryManager::PlaySound() {
  Instance::gameMgr->gameSound.PlayCommentary(m_SoundList.front());
  m_SoundList.pop_front();
}
