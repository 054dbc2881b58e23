#pragma once

#include "modes/season/home/SeasonHomeActions.h"
#include "modes/season/progress/SeasonProgressBoxUI.h"
#include "modes/season/scene/SeasonSubScene.h"
#include "ui/boxes/MessageTypes.h"

class SeasonMainSceneUI;

/// The season's home screen, between two games: shows what the next round brings, and starts it. A round is a day of
/// the schedule.
class SeasonMainScene : public SeasonSubScene {
 public:
  NESTED_ENUM(Page, int, None = -1, MainInfo, Record, Mission, Max)
  /// What the round brings; `BreakTime` is a day off for the user's club.
  NESTED_ENUM(Mode, int, None = -1, MatchTime, BreakTime, HRDerby, AllStar, Result, Max)

  static Mode GetCurrentMode(SeasonManager& sMgr);

  explicit SeasonMainScene(SeasonScene& root) : SeasonSubScene(root, Type::SeasonMain) {}
  void Enter() override;
  void Execute() override;
  void Exit() override;

  void OnChangePage(Page page, bool forced);
  /// Opens the progress box. Called once the results that it shows have arrived.
  void RefreshMatchSchduleUI();
  /// Shows the season's missions, which have just arrived.
  void RefreshSeasonMissionUI();
  void RefreshMainInfo();

  Page currentPage = Page::None;
  Mode currentMode = Mode::None;

 private:
  SeasonHomeActions Actions();
  /// Asks, and runs `onOk` after a yes.
  void Ask(NotiType look, StringId title, StringId question, std::function<void()> onOk);

  void OnStart();
  void OnStartMatchTime();
  void OnStartBreakTime();
  void OnStartHRDerby();
  void OnStartAllStar();
  void OnStartResult();
  void AskToResume();
  void OnSeasonExit();
  void OpenProgress(SeasonProgressBoxUI::Type tab);
  void OnClickRosterChange(int roster);
  void OnRecoveryCondition(const std::vector<int>& uIDs, int itemID);
  void OnRecoveryStamina(const std::vector<int>& uIDs, int itemID);

  Ref<SeasonMainSceneUI> seasonMainUI;
  SeasonProgressBoxUI::Type progressTab{};
  /// True if the day off has already been skipped since `Enter`.
  bool isBreakAction = false;
};
