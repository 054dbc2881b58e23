// What the server reports: who controls which team, the phase of the match, the score and records, and the time-outs.
#include "match/actors/Player.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/PlayerStatus.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/live/MatchProtocol.h"
#include "match/live/wire/BookBodies.h"
#include "match/modules/PlayScorer.h"
#include "match/presentation/audio/CommentaryManager.h"
#include "match/presentation/audio/GameSound.h"
#include "match/records/GameRecorder.h"
#include "match/running/AttackAIManager.h"
#include "net/Request.h"
#include "ui/screens/WaitingUI.h"

namespace Match {
namespace {

using Status = MatchPlayerStatus;
using enum PROTOCOL_TYPE_AX;

MatchProtocol& Server() { return *Instance::matchProtocol; }
bool IsSimulated() { return Game().curModuleType() == PlayModuleType::NetworkAI; }
Team& SideOf(bool isAway) { return isAway ? *Game().awayTeam : *Game().homeTeam; }

void BecomeMainClient(bool becomes) {
  EditInfo().mainClient = becomes;
  Game().OnSynchMatchState();
  if (becomes && Game().GetGameState() == StateType::TurnEnd) Server().OnSend_N_MATCH_SITUATION();
}

/// While the user of `team` does not play, the computer plays for them. Decides whether it does so on this phone.
void CoverFor(const Team& team, const Team& other) {
  Status status = team.matchPlayerState, others = other.matchPlayerState;
  if (status == Status::View) {
    if (other.isControl()) BecomeMainClient(true);
  } else if (status == Status::Disconnect) {
    if (others == Status::View || other.isControl()) return BecomeMainClient(true);
    if (others != Status::Init && others != Status::Ready) Server().OnSend_N_PLAYER_STATUS(Status::Play);
  } else if (status < Status::Play) {
    EditInfo().mainClient |= other.isMyTeam();
    bool waits = status == Status::Wait && team.isMyTeam() && Game().GetGameState() == StateType::None;
    if (waits) Game().SetGameState(StateType::Wait, true);
  }
}

void OnPlayerStatus(const Msg::PlayerStatuses& body) {
  Packet::Unlock(E_PLAYER_STATUS);
  Team &home = *Game().homeTeam, &away = *Game().awayTeam;
  home.matchPlayerState = body.home;
  away.matchPlayerState = body.away;
  if (IsSimulated()) return;

  for (Team* team : {&home, &away}) {
    team->controlType = team->matchPlayerState == Status::Play ? ControlType::Player : ControlType::AI;
  }
  EditInfo().mainClient = false;
  CoverFor(home, away);
  CoverFor(away, home);
  if (body.home == Status::View && body.away == Status::View) BecomeMainClient(home.isMyTeam());
}

void EndMatch() {
  GameManager& match = Game();
  bool hasCeremony =
      match.IsBatterWalkOff(Info().awayScore(), Info().homeScore()) || match.IsWalkOff_Win() || match.IsWalkOff_Draw();
  hasCeremony && !match.isTutorial() ? match.SetGameState(StateType::WalkOff)
                                     : match.SetGameState(StateType::GameEnd, true);
}

void OnMatchStatus(MatchStatus status) {
  if (Info().matchStatus == MatchStatus::Max) return;
  EditInfo().matchStatus = status;
  if (status == MatchStatus::Start) {
    Server().OnSend_N_MATCH_STATUS(status);
    // Waits for the users' status, because without it neither phone would throw the first pitch.
    if (Game().userTeam().matchPlayerState < Status::Play) Packet::Lock(E_PLAYER_STATUS);
  }
  if (status == MatchStatus::Intro) Game().SetGameState(StateType::MatchInfo, true);
  if (status == MatchStatus::PlayerStatusView) Game().SetGameState(StateType::PlayerStatusView, true);
  if (status == MatchStatus::TurnEnd) Game().SetGameState(StateType::TurnEnd, true);
  if (status == MatchStatus::End) EndMatch();
}

void TakeTheField(bool withBatter) {
  PlayerManager& players = Game().playerMgr;
  players.CreatePitcher();
  if (withBatter) players.CreateBatter();
  players.CreateDefender();
  Game().defenseAIMgr.SetDefensePlayer();
}

void SetCount(const Msg::Count& count) {
  EditInfo().SetOutCount(count.outCount);
  EditInfo().SetStrikeCount(count.strikeCount);
  EditInfo().SetBallCount(count.ballCount);
}

int FillBoard(ScoreBoard& board, const std::vector<xInningScore>& innings) {
  int total = 0;
  for (auto [inning, runs] : innings) {
    board.SetScore(inning, runs);
    total += runs;
  }
  return total;
}

template <class Type>
void SetRecords(const Team& team, const std::vector<xPlayerRecord>& records) {
  for (const xPlayerRecord& record : records) {
    Ref<Player> player = team.FindPlayer({record.playerID, record.isMyPlayer});
    if (!player || !player->recorder || record.recordType >= ToInt(Type::RecordMax)) continue;
    player->recorder->SetRecord(Type(record.recordType), record.recordValue);
  }
}

/// Brings a team up to date. The substitutions come first, so that the pitch count goes to the current pitcher.
void CatchUp(Team& team, const std::vector<xChangeData>& changes, int pitchCount, int order) {
  for (const xChangeData& change : changes) team.ChangePlayer(change.out, change.in);
  team.changeList.clear();
  team.pitcher()->playerBase->pitchCount = pitchCount;
  team.SetBattingOrder(order);
}

void ApplyRunner(const xRunnerData& base) {
  GameRecorder::OnEnterAtBat(Game().attackTeam->FindBatter(base.runner), Game().defenseTeam->FindPitcher(base.pitcher));
}

void ResumeSimulation(const Msg::MatchInfo& body) {
  GameManager& match = Game();
  match.SynchRunner({body.runners[0].runner, body.runners[1].runner, body.runners[2].runner});
  std::ranges::for_each(body.runners, ApplyRunner);
  if (Info().IsGameEnd()) return match.SetGameState(StateType::GameEnd);
  if (Info().isThreeOuts()) return match.SetGameState(StateType::ChangeInning);
  if (body.matchStatus == MatchStatus::Wait) match.SetGameState(StateType::BatterAdmission);
}

void ReportForMatch(const Msg::MatchInfo& body) {
  if (body.kind == Msg::MatchInfo::kSimulated) Game().ChangeModule(PlayModuleType::NetworkAI, true);
  Server().OnSend_N_PLAYER_STATUS(Game().playType() == PlayType::Play ? Status::Play : Status::View);
  EditInfo().matchStatus = body.matchStatus;
  if (body.matchStatus != MatchStatus::Ready) return;
  Server().OnSend_N_MATCH_STATUS(MatchStatus::Ready);
  Game().SetGameState(StateType::StartWait, true);
}

void OnMatchInfo(const Msg::MatchInfo& body) {
  Packet::Unlock(E_MATCH_INFO);
  GameManager& match = Game();
  Team &home = *match.homeTeam, &away = *match.awayTeam;
  ReportForMatch(body);
  CatchUp(away, body.awayChanges, body.awayPitchCount, body.awayOrder);
  CatchUp(home, body.homeChanges, body.homePitchCount, body.homeOrder);

  EditInfo().SetInning(body.inning);
  EditInfo().SetInningType(body.inningType);
  match.ChangeInning(body.inningType, false);
  SetCount(body.count);
  GameScore& score = *Info().gameScore;
  score.awayScore = FillBoard(score.awayInningScore, body.score.away);
  score.homeScore = FillBoard(score.homeInningScore, body.score.home);

  SetRecords<PitcherRecord::Type>(home, body.records.homePitchers);
  SetRecords<BatterRecord::Type>(home, body.records.homeBatters);
  SetRecords<PitcherRecord::Type>(away, body.records.awayPitchers);
  SetRecords<BatterRecord::Type>(away, body.records.awayBatters);
  match.gameRecorder.awayTeam.RefreshRecords();
  match.gameRecorder.homeTeam.RefreshRecords();
  if (IsSimulated()) ResumeSimulation(body);
  auto [win, lose, save] = body.pitchersOfRecord;
  match.gameRecorder.ApplyPitchers(win, lose, save, 0, 0);

  home.pauseCount = body.homePauses;
  away.pauseCount = body.awayPauses;
  // The sides may have changed while the user waited to rejoin.
  for (Team* team : {&home, &away}) team->ClearPlayer();
  TakeTheField(true);
}

void FollowToHalf(const Msg::RunnerInfo& field) {
  if (field.inningType != Info().inningType()) {
    EditInfo().ChangeInning();
    Game().ChangeInning(field.inningType, false);
    Game().awayTeam->ClearPlayer();
    Game().homeTeam->ClearPlayer();
    TakeTheField(false);
  }
  EditInfo().SetInning(field.inning);
}

void OnRunnerInfo(const Msg::RunnerInfo& field) {
  FollowToHalf(field);
  Game().SynchRunner(field.runners);
}

void OnBatterAdmission(const Msg::BatterAdmission& body) {
  GameManager& match = Game();
  if (match.GetGameState() == StateType::ChangeInning) match.SetGameState(StateType::ChangeInningEnd, true);
  FollowToHalf(body.field);
  match.attackTeam->SetBattingOrder(body.order);
  if (Ref<Player> last = match.playerMgr.batter(); last && last->isBatter()) last->SetActive(false);
  match.playerMgr.DestoyPlayer(E_PLAYER_POSITION::ePP_BATTER);
  match.SynchRunner(body.field.runners);

  PlayerRecorder& batter = *match.attackTeam->curBatter()->recorder;
  for (int i = 0; i < Count(body.counters); ++i) batter.SetRecord(body.kCounters[i], body.counters[i]);
  match.commentaryMgr.m_bHomerun = body.counters.back() != 0;
  match.SetGameState(StateType::BatterAdmission, true);
}

void OnBallCount(const Msg::BallCount& body) {
  SetCount(body.count);
  Player& pitcher = *Game().defenseTeam->pitcher();
  pitcher.SetStaminaValue(body.staminaValue);
  pitcher.playerBase->pitchCount = body.pitchCount;
  pitcher.playerStatus->RefreshStatus();
  for (int i = 0; i < Count(body.counters); ++i) pitcher.recorder->SetRecord(body.kCounters[i], body.counters[i]);
}

void OnGameScore(const Msg::Totals& totals) {
  const GameInfo& info = Info();
  ScoreRuns(Game(),
            info.inningType() == InningType::Bottom ? totals.home - info.homeScore() : totals.away - info.awayScore());
  if (totals.away != info.awayScore()) Log::Error("diff away score");
  if (totals.home != info.homeScore()) Log::Error("diff home score");
  Game().SetGameState(StateType::Score, true);
}

void OnInningChange(const Msg::InningChange& body) {
  GameScore& score = *Info().gameScore;
  score.awayScore = body.score.away;
  score.homeScore = body.score.home;
  // These are set before the new state begins, because its screens show them.
  score.awayRecord = body.awayRecord;
  score.homeRecord = body.homeRecord;
  SideOf(!body.isHomeOrder).SetBattingOrder(body.order);
  Game().SetGameState(StateType::ChangeInning, true);
}

void OnSituations(GameSituation::Entries entries) {
  GameManager& match = Game();
  for (GameSituationInfo& entry : entries) {
    Log::Info(entry.ToString());
    match.gameSituation.Happend(std::move(entry));
  }
  match.gameSituation.Sort();
  if (!IsSimulated()) return;
  if (match.gameKeeper) match.gameKeeper->ResetSimul();
  if (match.gameSituation.count() > 0) match.gameInterface.ExeDelegate(UIEvent::OnRefreshSituation);
}

/// Sets how many time-outs are left; their number never rises.
void SetPausesLeft(Team& team, int left) {
  if (left != team.pauseCount) team.pauseCount = std::max(std::min(team.pauseCount - 1, left), 0);
}

void OnPause(const Msg::Pauses& body) {
  GameManager& match = Game();
  WaitingUI::Active(false);
  SetPausesLeft(*match.homeTeam, body.homePauses);
  SetPausesLeft(*match.awayTeam, body.awayPauses);
  bool isAway = match.awayTeam->isMyTeam();
  EditInfo().isMyPause = isAway ? body.isAwayPaused : body.isHomePaused;
  EditInfo().isOtherPause = isAway ? body.isHomePaused : body.isAwayPaused;
  if ((!body.isHomePaused && !body.isAwayPaused) || match.GetGameState() == StateType::Pause) return;
  match.SetGameState(StateType::Pause, true);
  match.gameSound.PlaySound(EffectSoundType::CallTime);
}

void EndPause(const Team& team) {
  GameManager& match = Game();
  if (match.userTeam().matchPlayerState < Status::Play) {
    TakeTheField(true);
    match.awayTeam->changeList.clear();
    return match.homeTeam->changeList.clear();
  }
  EditInfo().isMyPause = EditInfo().isOtherPause = false;
  // The computer may have called the time-out before the batter came up. If its substitution was then refused, there is
  // no batter yet.
  if (!match.playerMgr.batter()) {
    match.playerMgr.CreateBatter();
    GameRecorder::OnEnterAtBat(match.attackTeam->curBatter(), match.defenseTeam->pitcher());
  }
  if (!match.awayTeam->changeList.empty() || !match.homeTeam->changeList.empty()) {
    match.SetGameState(StateType::ChangePlayer);
  } else if (team.isControl() || team.isAI() || match.curModuleType() == PlayModuleType::Network) {
    Server().OnSend_N_MATCH_STATUS(MatchStatus::ChangePlayerComplete);
  }
}

void OnPlayerChange(PacketRead& in) {
  WaitingUI::Active(false);
  auto kind = Msg::ChangeKind(in.ReadByte());
  Team& team = SideOf(in.ReadBoolean());
  if (kind == Msg::ChangeKind::Nothing) return;
  if (kind == Msg::ChangeKind::PauseOver) return EndPause(team);

  if (kind == Msg::ChangeKind::Made) {
    // A substitution by the opponent does not end the user's own time-out.
    bool staysPaused = Info().isMyPause && !team.isMyTeam();
    Game().ChangePlayer(team.teamInfo->fieldType, ReadChanges(in));
    EditInfo().isMyPause = staysPaused;
  }
  if (team.isControl() || team.isAI()) Server().OnSend_N_MATCH_PAUSE(false);
}

void OnUserOut(uint8_t paneltyType) {
  Game().gameInterface.paneltyType = paneltyType;
  if (Game().gameInterface.isPanelty()) Game().gameInterface.OnViewMode(true);
}

void OnInningChangeAnswer(PacketRead& in) {
  GameKeeper::UnPauseInningChange();
  if (!Net::Answer(PROTOCOL_TYPE_AX::R_VERSUS_INGAME_INNING_CHANGE, in).isOK()) return;
  int half = in.ReadByte(), inning = in.ReadByte();
  if (Game().gameKeeper && (half != ToInt(Info().inningType()) || inning != Info().inning())) {
    Log::Error("[INGAME] Recv_A_VERSUS_INGAME_INNING_CHANGE error!");
  }
}

void MakeSimulatedChange(Team& team, const ChangeData& change) {
  GameManager& match = Game();
  if (!team.ChangePlayer(change.out, change.in)) return;
  if (team.isPitcherChange) {
    const Player& pitcher = *match.defenseTeam->pitcher();
    if (!match.gameKeeper) return;
    match.gameKeeper->AddPitcherStamina(match.defenseTeam->userCode, pitcher.matchId(),
                                        TruncToInt(pitcher.StaminaValue()));
  } else if (&team == match.attackTeam.get()) {
    GameRecorder::OnSituation(GameSituationType::CHANGE_OUT, team.FindPlayer(change.out));
    GameRecorder::OnSituation(GameSituationType::CHANGE_IN, team.FindPlayer(change.in));
  }
}

void OnPlayerChangeAnswer(PacketRead& in) {
  Net::Answered(PROTOCOL_TYPE_AX::R_VERSUS_INGAME_PLAYER_CHANGE);
  if (int code = in.ReadByte()) {
    for (bool isAway : {true, false}) {
      SideOf(isAway).changeList.clear();
      SideOf(isAway).changePlayerRole = E_PLAYER_POSITION::ePP_NONE;
    }
    Log::Error("[INGAME] OnRecv_A_VERSUS_INGAME_PLAYER_CHANGE error! code : {0}", code);
    return Game().SetGameState(StateType::TurnEnd, true);
  }
  Team& team = SideOf(!in.ReadBoolean());
  for (const ChangeData& change : ReadChanges(in)) MakeSimulatedChange(team, change);
  Game().SetGameState(StateType::ChangePlayer, true);
}

template <class Body>
void Apply(PacketRead& in, void (*handle)(const Body&)) {
  handle(Msg::Read<Body>(in));
}

}  // namespace

bool MatchProtocol::OnRecvBookEvent(PROTOCOL_TYPE_AX id, PacketRead& in) {
  using In = PacketRead&;
  static const std::map<PROTOCOL_TYPE_AX, void (*)(In)> kHandlers{
      {E_PLAYER_STATUS, [](In in) { Apply(in, OnPlayerStatus); }},
      {E_MATCH_STATUS, [](In in) { OnMatchStatus(in.ReadEnum<MatchStatus>()); }},
      {E_MATCH_INFO, [](In in) { Apply(in, OnMatchInfo); }},
      {E_MATCH_BATTER_ADMISSION, [](In in) { Apply(in, OnBatterAdmission); }},
      {E_MATCH_RUNNER_INFO, [](In in) { Apply(in, OnRunnerInfo); }},
      {E_MATCH_BALL_COUNT, [](In in) { Apply(in, OnBallCount); }},
      {E_MATCH_PREPARE2THROW, [](In) { Game().SetGameState(StateType::PitchAndSteal, true); }},
      {E_MATCH_GAME_SCORE, [](In in) { Apply(in, OnGameScore); }},
      {E_MATCH_INNING_CHANGE, [](In in) { Apply(in, OnInningChange); }},
      {E_MATCH_SITUATION, [](In in) { OnSituations(ReadSituations(in, SituationForm::Numbered)); }},
      {E_MATCH_PAUSE, [](In in) { Apply(in, OnPause); }},
      {E_MATCH_PLAYER_CHANGE, OnPlayerChange},
      {E_MATCH_TEAM_ADJUST, [](In) {}},
      {E_BM_USER_OUT, [](In in) { OnUserOut(in.ReadByte()); }},
      {A_VERSUS_INGAME_INNING_CHANGE, OnInningChangeAnswer},
      {A_VERSUS_INGAME_PLAYER_CHANGE, OnPlayerChangeAnswer},
  };
  auto handler = kHandlers.find(id);
  if (handler != kHandlers.end()) handler->second(in);
  return handler != kHandlers.end();
}

}  // namespace Match
