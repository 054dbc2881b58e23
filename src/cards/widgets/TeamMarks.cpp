/*
 * Fills a sprite with a team's symbol or a nation's flag. A symbol comes from one of two atlases,
 * chosen by size, and the atlas is set before the sprite's name. A flag either gets its icon or
 * shrinks to a narrow blank, and the blank's width later tells that the sprite must be sized
 * again.
 */
#include "cards/widgets/TeamMarks.h"

#include "app/frame/Config.h"
#include "engine/draw/Atlas.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamListTBL.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

namespace Unit::TeamMarks {

void SetSymbol(const Ref<Sprite>& sprite, int teamID, UnitEnum::TeamSymbol symbolType, bool pixelPerfect) {
  const TeamListData* team = TeamListTBL::GetData(teamID);
  bool isLarge = symbolType == UnitEnum::TeamSymbol::Symbol_64;
  if (!sprite || !team || (!isLarge && symbolType != UnitEnum::TeamSymbol::Symbol_32)) return;
  sprite->atlas = isLarge ? AppAtlas::Utility::GetTeamSymbolAtlas_64() : AppAtlas::Utility::GetTeamSymbolAtlas();
  UIUtil::SetSprite(sprite, isLarge ? team->teamLogo_Temp01 : team->teamSymbol, pixelPerfect);
}

void SetNation(const Ref<Sprite>& sprite, int nationID, bool pixelPerfect) {
  constexpr float kBlankWidth = 2;
  if (!sprite) return;
  if (!Config::isQSL() || nationID == 0) {
    UIUtil::SetSprite(sprite, "-", true)->SetWidth(kBlankWidth);
    return;
  }
  // A row that is used again may have shown no flag before. Then its sprite is still only `kBlankWidth` wide.
  bool wasBlank = sprite->object().box.wish[0] == Extent::Units(kBlankWidth);
  // `wasBlank` is taken before this call, while the width is still that of the last use.
  Manage::Utility::SetNationIcon(sprite, nationID, true);
  if (pixelPerfect || wasBlank) sprite->MakePixelPerfect();
}

}  // namespace Unit::TeamMarks
