#include "social/friends/widgets/FriendRowUI.h"

#include "app/frame/Config.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "social/friends/FriendData.h"
#include "ui/screens/UIUtil.h"

using namespace Manage::Utility;

void FriendRowUI::Describe(Fields& f) { FIELDS(label_name, sprite_logo, sprite_nation, sprite_teamColor); }

void FriendRowUI::ShowUser(Ptr<FriendData> user) {
  data = std::move(user);
  UIUtil::SetLabel(label_name, AsTyped(data->friendName));
  Unit::TeamMarks::SetSymbol(sprite_logo, GetTeamIDFromTeamNO(data->friendTeamNo), UnitEnum::TeamSymbol::Symbol_64,
                             false);
  UIUtil::SetColor(sprite_teamColor, GetTeamSymbolColor(data->friendTeamNo));
  bool hasFlag = Config::isQSL() && data->nation > 0;
  UIUtil::SetActive(sprite_nation, hasFlag);
  if (hasFlag) SetNationIcon(sprite_nation, data->nation, true);
}
