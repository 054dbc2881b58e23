#pragma once

#include "league/VersusTypes.h"
#include "menu/lobby/GameModeLobbyInfo.h"
#include "menu/lobby/GameModeSelectUI.h"
#include "modes/versus/widgets/RankGradeIconUI.h"

namespace Season {
struct SeasonLobbyInfo;
}

/// The tile of one game mode, such as the season, with the user's grade and standing in it.
class GameModeItemUI : public UIBase {
 public:
  using BTN = GameModeSelectUI::BTN;

  /// Returns the hours and minutes that are left, like "05:30"; "24:00" for a day or more, and a text for the last
  /// minute.
  static std::string GetStringExpireTime(const ExpireTimer& timer);

  void Describe(Fields& f) override;
  void Init() override;

  void Apply(BTN type, const Ptr<Net::GameModeLobbyInfo>& info);
  void Refresh(BTN type);

  Callback<BTN> onClickAction;

 protected:
  void OnUpdate() override { UpdateSeason(); }

 private:
  void SetSeasonMode();
  void SetSeasonGrade(const Season::SeasonLobbyInfo& season);
  void SetSeasonResetTime(int remainTime, bool isActive);
  void UpdateSeason();
  void SetTurnVersusMode(const Net::TurnVersusLobbyInfo& turns);
  void SetVersusSimul(const Net::VersusLobbyInfo& versus);
  void SetVersusAction(const Net::VersusLobbyInfo& versus);
  void SetVersus(Versus::eModeType mode, StringId subTitle, int points, int ranking, bool isPlaying);
  void SetChallenge(const Net::ChallengeLobbyInfo& challenge);

  void SetTitle(const Text& title);
  void SetGradeIcon(std::string_view name);
  void SetGradeIcon_S(std::string_view name);
  void SetDescInfo(int index, const Text& desc);

  void Choose(BTN btn);
  void OnSeason() { Choose(BTN::Season); }
  void OnTurnVersus() { Choose(BTN::TurnVersus); }
  void OnVersusSimul() { Choose(BTN::VersusSimul); }
  void OnVersusAction() { Choose(BTN::VersusAction); }
  void OnChallenge() { Choose(BTN::Challenge); }
  void OnHomerun() { Choose(BTN::Homerun); }
  void OnClickSeasonReset();

  // A tile has only the widgets that its mode fills.
  Ref<Label> label_Title, label_SubTitle, label_SubDesc, label_Grade;
  std::vector<Ref<Label>> label_Desc;
  Ref<Sprite> sprite_GradeIcon, sprite_GradeIcon_S;
  RankGradeIconUI uiRankGradeIcon;
  Ref<Object> go_SeasonTimeGroup, go_ClubWarEvent;
  Ref<Label> label_SeasonTimeTitle, label_SeasonTimeValue, label_SeasonRemoveLimit;
  Ref<Label> label_ClubWarEvent, label_ClubBattle;

  Ptr<Net::GameModeLobbyInfo> lobbyInfo;
  BTN btnType = BTN::MAX;
  ExpireTimer seasonResetTimer;
};
