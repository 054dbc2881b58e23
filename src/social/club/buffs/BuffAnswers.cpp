// Reacts to the server's answers about the club's buffs.

#include "app/text/TextUtility.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/PurchaseMessages.h"
#include "economy/shop/ShopPopUp.h"
#include "net/GlobalProtocol.h"
#include "social/club/ClubMessages.h"
#include "social/club/ClubRefusals.h"
#include "social/club/buffs/BuffMessages.h"
#include "social/club/buffs/BuffPurchase.h"
#include "social/club/buffs/ClubBuffBoxUI.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/scene/ClubScene.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"

using namespace Net;

SCENE_ANSWER(ClubScene, A_CLUB_BUFF_INFO) {
  constexpr StringId kNoSuchClub{970070};
  Result result = GProtocol::OnRecv_A_CLUB_BUFF_INFO(in);
  if (!result.isOK()) {
    // InNoClub (1) closes the box, since there is no club to show buffs for; a shared code such as
    // 97 leaves it open.
    if (!Club::IsForAll(result)) ClubBuffBoxUI::Close();
    return Club::Refuse(result, {{GProtocol::ClubRefusal::InNoClub, kNoSuchClub}});
  }
  ClubBuffBoxUI::Refresh();
  ClubInterface::RefreshMainScene();
}

SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_BUFF_CHANGE_CONFIRM) {
  using enum GProtocol::BuffChangeRefusal;
  constexpr StringId kInNoClub{970206}, kNoRight{970200}, kSlotClosed{970201}, kNoneLeft{970202}, kNotUsableNow{970203},
      kLevelTooLow{970204}, kUnknownBuff{970205}, kIsActive{970207};
  Result result = GProtocol::OnRecv_A_CLUB_BUFF_CHANGE_CONFIRM(in);
  if (!result.isOK()) {
    // No refusal closes the box here. RankOutOfDate makes Refuse send R_CLUB_MEMBER_SYNC as well,
    // to fetch the ranks that the user's copy no longer matches.
    return Club::Refuse(result, {{InNoClub, kInNoClub},
                                 {NoRight, kNoRight},
                                 {SlotClosed, kSlotClosed},
                                 {NoneLeft, kNoneLeft},
                                 {NotUsableNow, kNotUsableNow},
                                 {LevelTooLow, kLevelTooLow},
                                 {UnknownBuff, kUnknownBuff},
                                 {RankOutOfDate, Club::kRankOutOfDate}});
  }
  MessageUI::Active(kIsActive);
  ClubInterface::RefreshMainScene();
}

SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::E_CLUB_BUFF_CHANGE) {
  // The result needs no check, as this function always returns OK.
  GProtocol::OnRecv_E_CLUB_BUFF_CHANGE(in);
  ClubBuffBoxUI::Refresh();
  ClubInterface::RefreshMainScene();
}

// The club's buff shop and the user's own shop, which opens over any scene, get the same messages.

SCENE_ANSWER(ClubScene, A_SHOP_LIST) {
  // Has to come before the first read from the packet, because GlobalProtocol reads the message
  // itself.
  if (ShopPopUp::Inst) return GlobalProtocol::OnRecvMessage(PROTOCOL_TYPE::A_SHOP_LIST, in);
  GProtocol::OnRecv_A_SHOP_LIST(in);
  ClubBuffBoxUI::Refresh();
}

// Treats a purchase as one for the club only while ClubBuffBoxUI is active and no ShopPopUp is
// open; otherwise the unread packet goes to GlobalProtocol.
SCENE_ANSWER(ClubScene, A_SHOP_BUY) {
  // Anything bought elsewhere, such as the sale on the bottom bar, is for the user and not for the club.
  if (ShopPopUp::Inst || !MainUI::IsActiveUI(UI::ClubBuffBoxUI))
    return GlobalProtocol::OnRecvMessage(PROTOCOL_TYPE::A_SHOP_BUY, in);
  GoodsBuyData data;
  bool isRefreshMoney = false;
  Result result = GProtocol::OnRecv_A_SHOP_BUY(in, data, isRefreshMoney);
  // Called for success and refusal alike; only a success goes on to OnClubBuffList.
  Club::ShowBuffPurchase(result);
  if (result.isOK()) ClubInterface::OnClubBuffList();
}

// Closes the box after every refusal, including the shared codes for which the ClubScene handler
// keeps it open, and leaves the main scene alone.
ANSWER_ANYWHERE(A_CLUB_BUFF_INFO) {
  constexpr StringId kNoSuchClub{970070}, kAnyOther{970093};
  Result result = GProtocol::OnRecv_A_CLUB_BUFF_INFO(in);
  if (result.isOK()) return ClubBuffBoxUI::Refresh();
  MainUI::InactiveUI(UI::ClubBuffBoxUI);
  bool isInNone = result == GProtocol::ClubRefusal::InNoClub;
  // The choice is between two texts only, so the shared codes 95 to 99 also end up with kAnyOther.
  MessageUI::Active(Manage::Utility::GetStringFormat(isInNone ? kNoSuchClub : kAnyOther, result.ToString()));
}
