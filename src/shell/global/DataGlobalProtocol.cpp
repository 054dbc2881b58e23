#include "shell/global/DataGlobalProtocol.h"

#include "app/frame/AppScene.h"
#include "economy/shop/GoodsListMessages.h"
#include "menu/tutorial/TutorialMessages.h"
#include "net/SceneAnswer.h"
#include "shell/AppMaster.h"
#include "shell/bars/MainTopUI.h"
#include "shell/login/AccountMessages.h"
#include "shell/login/LoadMessages.h"
#include "social/club/ClubMessages.h"
#include "social/club/members/MemberMessages.h"
#include "social/ticker/BroadCastMessages.h"
#include "ui/boxes/MessageBoxUI.h"
#include "user/UserBase.h"

using namespace Net;

namespace {

struct Route {
  MessageId id;
  void (*handle)(PacketRead& in);
};

/// A route to a handler, or straight to the parser where the user sees nothing.
template <auto target>
void To(PacketRead& in) {
  if constexpr (std::is_member_function_pointer_v<decltype(target)>) {
    (DataGlobalProtocol::Inst().*target)(in);
  } else {
    target(in);
  }
}

void Dispatch(std::span<const Route> routes, MessageId id, PacketRead& in) {
  if (AnswerBase::TakeAnywhere(id, in)) return;
  auto route = std::ranges::find(routes, id, &Route::id);
  route == routes.end() ? AnswerBase::TakeLate(id, in) : route->handle(in);
}

}  // namespace

void DataGlobalProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) {
  using enum PROTOCOL_TYPE;
  using Self = DataGlobalProtocol;
  static constexpr Route kRoutes[] = {
      {E_LOAD_GAMEINFO, To<GProtocol::OnRecv_E_LOAD_GAMEINFO>},
      {E_LOAD_CARDINFO, To<GProtocol::OnRecv_E_LOAD_CARDINFO>},
      {E_LOAD_CARDINFO_EX, To<GProtocol::OnRecv_E_LOAD_CARDINFO_EX>},
      {E_LOAD_ITEMINFO, To<GProtocol::OnRecv_E_LOAD_ITEMINFO>},
      {E_LOAD_CLUBINFO, To<GProtocol::OnRecv_E_LOAD_CLUBINFO>},
      {E_LOAD_MYPLAYERINFO, To<GProtocol::OnRecv_E_LOAD_MYPLAYERINFO>},
      {E_USER_LOGOUT, To<&Self::OnRecv_E_USER_LOGOUT>},

      {A_USER_LINEUP, To<&Self::OnRecv_A_USER_LINEUP>},
      {A_TEAMCARD_SKILL_REGRANT, To<&Self::OnRecv_SkillRegrant>},
      {A_TEAMCARD_RECORD, To<&Self::OnRecv_A_TEAMCARD_RECORD>},
      {A_TEAMCARD_PLAYSTYLE_REGRANT, To<&Self::OnRecv_A_TEAMCARD_PLAYSTYLE_REGRANT>},
      {A_AUCTION_WEEKLY_PRICE, To<&Self::OnRecv_A_AUCTION_WEEKLY_GRAPH>},
      {A_AUCTION_BASEPRICE_EX, To<&Self::OnRecv_A_AUCTION_BASEPRICE_EX>},
      {A_CARD_PRICE, To<&Self::OnRecv_A_CARD_PRICE>},
      {E_AUCTION_ITEM_SOLD, To<&Self::OnRecv_E_AUCTION_ITEM_SOLD>},

      {A_SHOP_BUY, To<&Self::OnRecv_A_SHOP_BUY>},
      {A_SHOP_LIST, To<&Self::OnRecv_A_SHOP_LIST>},
      {A_SHOP_COMEBACK_LIST, To<&Self::OnRecv_A_SHOP_COMEBACK_LIST>},
      {A_SHOP_SPECIAL_LIST, To<&Self::OnRecv_A_SHOP_SPECIAL_LIST>},
      {A_SHOP_PREMIUM_BUFF_LIST, To<&Self::OnRecv_A_SHOP_PREMIUM_BUFF_LIST>},
      {A_SHOP_BIGSALE_LIST, To<&Self::OnRecv_A_SHOP_BIGSALE_LIST>},
      {A_SHOP_EVENT, To<&Self::OnRecv_A_SHOP_EVENT>},
      {E_SHOP_MISSION_CONDITION, To<&Self::OnRecv_E_SHOP_MISSION_CONDITION>},
      {A_SHOP_USER_PACKAGE_LIST, To<&Self::OnRecv_A_SHOP_USER_PACKAGE_LIST>},
      {A_SHOP_USER_PACKAGE_CHOICE_UPDATE, To<&Self::OnRecv_A_SHOP_USER_PACKAGE_CHOICE_UPDATE>},

      {E_SHOP_CHAIN_LIST, To<&Self::OnRecv_E_SHOP_CHAIN_LIST>},
      {A_SHOP_MISSION_LIST, To<&Self::OnRecv_A_SHOP_MISSION_LIST>},
      {A_MISSION_PRODUCT_RECV, To<&Self::OnRecv_A_MISSION_PRODUCT_RECV>},
      {A_SHOP_DAILY_CARD_LIST, To<&Self::OnRecv_A_SHOP_DAILY_CARD_LIST>},
      {A_SHOP_DAILY_CARD_UPDATE_BUY, To<&Self::OnRecv_A_SHOP_DAILY_CARD_UPDATE_BUY>},
      {A_SHOP_DAILY_CARD_CHECK, To<&Self::OnRecv_A_SHOP_DAILY_CARD_CHECK>},

      {E_CARD_OPEN, To<&Self::OnRecv_E_CARD_OPEN>},
      {E_PACKAGE_OPEN, To<&Self::OnRecv_E_PACKAGE_OPEN>},
      {E_MONEYPACK_OPEN, To<&Self::OnRecv_E_MONEYPACK_OPEN>},
      {E_CARD_SELECT, To<&Self::OnRecv_E_CARD_SELECT>},
      {E_STAFF_OPEN, To<&Self::OnRecv_E_STAFF_OPEN>},
      {A_AGENT_INFO, To<&Self::OnRecv_A_AGENT_INFO>},
      {A_AGENT_START, To<&Self::OnRecv_A_AGENT_START>},
      {A_AGENT_UPDATE, To<&Self::OnRecv_A_AGENT_UPDATE>},

      {E_DAILY_UPDATE, To<&Self::OnRecv_E_DAILY_UPDATE>},
      {E_COMBACKMISSION_CHECK, To<&Self::OnRecv_E_COMEBACK_MISSION_CHECK>},
      {E_CLUB_MISSION_CHECK, To<&Self::OnRecv_E_CLUB_MISSION_CHECK>},
      {E_DAILY_MISSION_CHECK, To<&Self::OnRecv_E_DAILY_MISSION_CHECK>},
      {E_ACHIEVEMENT_CHECK, To<&Self::OnRecv_E_ACHIEVEMENT_CHECK>},
      {E_MISSION_CHECK_COMPLETE, To<&Self::OnRecv_E_MISSION_CHECK_COMPLETE>},

      {A_EXERCISE_INVITE_SEND, To<&Self::OnRecv_A_EXERCISE_INVITE_SEND>},
      {E_EXERCISE_INVITE, To<&Self::OnRecv_E_EXERCISE_INVITE>},
      {A_EXERCISE_INVITE_SEND_CANCEL, To<&Self::OnRecv_A_EXERCISE_INVITE_SEND_CANCEL>},
      {A_EXERCISE_INVITE_JOIN, To<&Self::OnRecv_A_EXERCISE_INVITE_JOIN>},
      {E_EXERCISE_INVITE_DENY, To<&Self::OnRecv_E_EXERCISE_INVITE_DENY>},
      {E_EXERCISE_INFO, To<&Self::OnRecv_E_EXERCISE_INFO>},
      {A_FRIEND_REQUEST, To<&Self::OnRecv_A_FRIEND_REQUEST>},
      {E_FRIEND_REQUEST, To<&Self::OnRecv_E_FRIEND_REQUEST>},

      {A_CLUB_CONNECT, To<&Self::OnRecv_A_CLUB_CONNECT>},
      {E_CLUB_JOIN_FINISH, To<&Self::OnRecv_E_CLUB_JOIN_FINISH>},
      {E_CLUB_EXPELLED, To<GProtocol::OnRecv_E_CLUB_EXPELLED>},
      {A_CLUB_BUFF_INFO, To<&Self::OnRecv_A_CLUB_BUFF_INFO>},

      {E_BROADCAST_MESSAGE, To<GProtocol::OnRecv_E_BROADCAST_MESSAGE>},
      {E_NOTICE, To<GProtocol::OnRecv_E_NOTICE>},
      {A_TUTORIAL_USER_INFO, To<GProtocol::OnRecv_A_TUTORIAL_USER_INFO>},
      {A_TUTORIAL_COMPLETE, To<&Self::OnRecv_A_TUTORIAL_COMPLETE>},
      {E_CONTENTS_NOTIFY, To<&Self::OnRecv_E_CONTENTS_NOTIFY>},
      {E_CONTENTS_NOTIFY_EX, To<&Self::OnRecv_E_CONTENTS_NOTIFY_EX>},
      {A_EVENT_POPUP_INFO, To<&Self::OnRecv_A_EVENT_POPUP_INFO>},
      {A_NOTICE_BOARD, To<GProtocol::OnRecv_A_NOTICE_BOARD>},
      {A_USER_CASH_INFO, To<&Self::OnRecv_A_USER_CASH_INFO>},
      {A_ITEM_EXCHANGE_INFO, To<&Self::OnRecv_A_ITEM_EXCHANGE_INFO>},
      {A_SERVER_EVENT_INFO, To<&Self::OnRecv_A_SERVER_EVENT_INFO>},
      {E_ADJUST_FUNNEL_UPDATE, To<&Self::OnRecv_E_ADJUST_FUNNEL_UPDATE>},

      {A_COMMERCIAL_BOX_REWARD, To<&Self::OnRecv_A_COMMERCIAL_BOX_REWARD>},
      {A_COMMERCIAL_BINGO_INFO, To<&Self::OnRecv_A_COMMERCIAL_BINGO_INFO>},
      {A_COMMERCIAL_BINGO_SLOT_OPEN, To<&Self::OnRecv_A_COMMERCIAL_BINGO_SLOT_OPEN>},
      {E_GOOGLE_ACHIEVEMENT, To<&Self::OnRecv_E_GOOGLE_ACHIEVEMENT>},
      {A_IAP_INIT, To<&Self::OnRecv_A_Init>},
      {A_IAP_VERIFY, To<&Self::OnRecv_A_Verify>},
  };
  Dispatch(kRoutes, id, in);
}

void DataGlobalProtocol::OnRecvMessageAx(PROTOCOL_TYPE_AX id, PacketRead& in) { Dispatch({}, id, in); }

void DataGlobalProtocol::OnRecvMessageCx(PROTOCOL_TYPE_CX id, PacketRead& in) {
  using enum PROTOCOL_TYPE_CX;
  static constexpr Route kRoutes[] = {
      {A_CLUB_USERJOIN, To<GProtocol::OnRecv_A_CLUB_USERJOIN>},
      {E_CLUB_LEVEL_UP, To<GProtocol::OnRecv_E_CLUB_LEVEL_UP>},
      {E_CLUB_NEWSFEED, To<&DataGlobalProtocol::OnRecv_E_CLUB_NEWSFEED>},
      {E_CLUB_REDBEAN_UPDATE, To<&DataGlobalProtocol::OnRecv_E_CLUB_REDBEAN_UPDATE>},
      {E_CLUB_BUFF_CHANGE, To<GProtocol::OnRecv_E_CLUB_BUFF_CHANGE>},
  };
  Dispatch(kRoutes, id, in);
}

void DataGlobalProtocol::OnRecv_E_USER_LOGOUT(PacketRead& in) {
  constexpr int kSignedOut = 900926;
  int reason = GProtocol::OnRecv_E_USER_LOGOUT(in).server();
  MessageBoxUI::Open({.notiType = NotiType::Alert,
                      .msg = StringId{reason <= 4 ? 900924 + reason : kSignedOut},
                      .onMsg = reason == 0 ? &AppMaster::OnForceRestart : &AppMaster::OnForceQuit});
  AppScene::ForceLoad(SceneType::BreakScene);
}

void DataGlobalProtocol::RefreshMoney(int64_t nRemainCash, int64_t nRemainPoint, int64_t nRemainMileage,
                                      int nRemainTrainingPoint) {
  UserBase& user = UserBase::Inst();
  user.InitPrevExchange();
  if (nRemainCash >= 0) user.Cash_Change(nRemainCash);
  if (nRemainPoint >= 0) user.Point_Change(nRemainPoint);
  if (nRemainMileage >= 0) user.Mileage_Change(nRemainMileage);
  if (nRemainTrainingPoint >= 0) user.TrainingPoint_Change(nRemainTrainingPoint);
  MainTopUI::RefreshMyMoney();
  MainTopUI::RefreshRecruitTicket();
  MainTopUI::RefreshPotentialItem();
}
