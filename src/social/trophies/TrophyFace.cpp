/*
 * Fills the view of one trophy with its name and picture from the table, and with what the user
 * holds of it.
 */
#include "social/trophies/TrophyFace.h"

#include "cards/utility/ImageUtility.h"
#include "ui/screens/UIUtil.h"
#include "user/trophies/TrophyRoomManager.h"
#include "user/trophies/TrophyTBL.h"

void TrophyFace::Apply(int uid) const {
  const TrophyTBLData* trophy = TrophyTBL::GetData(uid);
  // An unknown id gives no icon and the name "-".
  Ptr<Texture> icon = trophy ? Manage::Utility::GetTrophyIcon(trophy->iconName) : nullptr;
  UIUtil::SetLabel(label_Name, trophy ? Text(trophy->name) : "-");
  UIUtil::SetTexture(texture_Trophy, icon);
  UIUtil::SetTexture(texture_Mask, icon);

  Trophy::TrophyRoomData held = TrophyRoomManager::Inst().Held(uid);
  // The mask has the same picture as the trophy, and covers it while the user's total is 0.
  UIUtil::SetActive(texture_Mask, held.totalCount < 1);
  UIUtil::SetLabel(label_Stack, Format("x {0}", held.stackCount));
  UIUtil::SetLabel(label_TopRank, std::to_string(held.rank));
  UIUtil::SetActive(go_TopRank, held.isTopRank());
}
