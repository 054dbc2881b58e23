#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "ui/screens/UIBase.h"

class PitcherRecord;
struct PlayerData;
namespace Match {
class GameResult;
struct GameResultPitcherInfo;
}  // namespace Match

/// The pitchers of record: win, hold, save and loss.
class MatchResultPitcherUI : public UIBase {
 public:
  /// All pitchers with a hold, those of the user's team first.
  static std::vector<Ptr<PitcherRecord>> GetListHoldData(const Match::GameResult& result, bool isHome);

  void Describe(Fields& f) override { FIELDS(uiWinInfo, uiHoldInfo, uiSaveInfo, uiLoseInfo); }
  /// `isHome` is true if the user was at home.
  void Apply(const Match::GameResult& result, bool isHome);

 private:
  struct PitcherInfoUI {
    /// `count` is the number of other pitchers who share the line.
    void Apply(const Match::GameResultPitcherInfo& pitcher, int count = 0) const;
    /// Names the first pitcher, and how many others there are.
    void Apply(const std::vector<Ptr<PitcherRecord>>& holders) const;
    void SetPitchInfo(const PlayerData& player, int count, bool isAwakening) const;
    void SetPitchInfo_MyPlayer(const std::string& playerName, int count) const;
    void SetName(const std::string& name, int count) const;
    void SetActiveYear(bool value) const;

    Ref<Label> label_Name, label_Year;
    Ref<Sprite> sprite_Year, sprite_BG;
    RECORD_FIELDS(label_Name, label_Year, sprite_Year, sprite_BG)
  };

  PitcherInfoUI uiWinInfo, uiHoldInfo, uiSaveInfo, uiLoseInfo;
};
