#pragma once

#include "cards/widgets/UnitSub.h"
#include "engine/base/Date.h"
#include "ui/screens/UIBase.h"

namespace Club {
struct ClubBase;
struct Emblem;
}  // namespace Club

namespace Unit {

/// One club, in lists, rankings and on its own card. Its name and description are shown as typed.
class ClubBaseUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows everything except the ranking.
  void Apply(const Club::ClubBase& club);

  void SetClubName(std::string_view name);
  void SetClubLevel(int level);
  void SetClubAccEXp(int64_t exp);
  void SetClubActionPoint(int64_t point);
  void SetClubTeamPower(int power);
  void SetClubMemCount(uint32_t count);
  void SetClubMaxMemCount(uint32_t count);
  void SetRanking(int ranking);
  void SetClubNation(int nationNO, bool pixelPerfect);
  void SetClubEmblem(const Club::Emblem& emblem);
  void SetClubEmblemIcon(uint8_t id);
  void SetClubEmblemBGColor(uint8_t id);
  void SetClubEmblemBGSkin(uint8_t id);
  void SetClubDescription(std::string_view description);
  void SetClubCreateTime(DateTime time);

  UnitSub::ClubBase clubBase;
  UnitSub::ClubEmblem clubEmblem;
  UnitSub::ClubDetail clubDetail;
};

}  // namespace Unit
