#include "cards/myplayer/ChargeFormTBL.h"
#include "economy/shop/tables/ChargePremiumTBL.h"
#include "economy/shop/tables/ChargeTBL.h"
#include "economy/store/StoreMessages.h"
#include "standin/Answer.h"
#include "standin/mail/Mails.h"
#include "standin/missions/Packages.h"
#include "standin/myplayer/MyPlayers.h"
#include "standin/packs/Packs.h"
#include "standin/shop/Catalogue.h"
#include "standin/shop/Purchases.h"
#include "standin/shop/ShopRecord.h"
#include "standin/shop/Subscriptions.h"
#include "standin/store/Payments.h"
#include "standin/todayplayers/TodayPlayers.h"
#include "standin/userpackages/UserPackages.h"

using namespace StandIn;

namespace {

using Net::GProtocol::PaymentCheck;

/// Something that is sold for real money: `charge` is the product in the phone's store, and `goods` what the user gets
/// for it from the game's shop.
struct Product {
  explicit Product(std::string_view id)
      : charge(ChargeTBL::FindRow([&](const NewChargeData& row) { return row.productID == id; })),
        goods(charge ? FindGoodsByCharge(charge->UID) : nullptr),
        form(charge ? ChargeFormTBL::FindRow(&ChargeFormData::productID, charge->UID) : nullptr) {}

  const NewChargeData* charge;
  const Goods* goods;
  /// Set if the product is a motion for created players, which no shelf of the shop holds.
  const ChargeFormData* form;
};

struct Grant {
  int goodsID = 0, itemID = 0, monthlyPass = 0, service = 0;
  std::string storeKey;
  int motion = 0;
  /// Set if the user has bought a player whom the shop offers only for a day.
  int playerID = 0, playStyle = 0;
  /// How long the pass or the service runs from now on.
  int secondsLeft = 0;
};

void ReplyToCheck(Session& session, PaymentCheck result, const Grant& grant = {}) {
  constexpr uint8_t kUnused = 0;
  session.Reply(result, grant.goodsID, grant.itemID, grant.playerID, grant.playStyle, kUnused, 0, 0, 0,
                grant.monthlyPass, grant.service, grant.secondsLeft, session.user().cash, kUnused,
                Ascii{grant.storeKey}, Ascii{""}, grant.motion);
}

/// Whether the user may buy the product now. How often they may buy it is checked by `ShopRecord`.
bool IsOnOffer(User& user, const Product& product) {
  const Subscriptions& subscriptions = user.Of<Subscriptions>();
  switch (product.charge->chargeType) {
    case ChargeType::TodayPlayer:
      return !user.Of<TodayPlayers>().isSoldOut();
    case ChargeType::PremiumService:
      return subscriptions.MayBuyService(product.goods->charge.tag);
    case ChargeType::MontylyPass:
      return subscriptions.MayBuyPass(product.goods->charge.tag);
    case ChargeType::MissionPackage:
      return !FindPackage(user, product.goods->itemID);
    default:
      return true;
  }
}

int Extend(Subscriptions::Term& term, int days) {
  term.Extend(days);
  return TruncToInt(term.secondsLeft());
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_IAP_INIT) {
  using enum Net::GProtocol::PaymentRefusal;
  in.ReadStringA();
  std::string id = in.ReadStringA();
  Product product(id);
  bool isOwned = product.form && Contains(session.user().Of<MyPlayers>().motions, product.form->formUID);
  if (product.form) return isOwned ? session.Reply(LimitReached) : session.Reply(kOK, 0, Ascii{""}, Ascii{id});
  if (!product.goods) return session.Reply(NotOnSale);
  if (!IsOnOffer(session.user(), product) || session.user().Of<ShopRecord>().IsExhausted(*product.goods))
    return session.Reply(LimitReached);
  session.Reply(kOK, 0, Ascii{""}, Ascii{id});
}

ANSWER(PROTOCOL_TYPE::R_IAP_VERIFY) {
  using enum PaymentCheck;
  std::optional<std::string> paid = session.user().Of<Payments>().Settle();
  Product product(paid.value_or(""));
  if (product.form) {
    session.user().Of<MyPlayers>().Own(product.form->formUID);
    return ReplyToCheck(session, Granted, {.storeKey = product.charge->itemID, .motion = product.form->formUID});
  }
  if (!product.goods) return ReplyToCheck(session, paid ? ReceiptRefused : NothingToGrant);

  const Goods& goods = *product.goods;
  int count = goods.offers()[0].count;
  Grant grant{.goodsID = goods.id, .itemID = goods.itemID, .storeKey = product.charge->itemID};
  Subscriptions& subscriptions = session.user().Of<Subscriptions>();
  switch (product.charge->chargeType) {
    case ChargeType::PremiumService:
      grant.service = goods.charge.tag;
      grant.secondsLeft =
          Extend(subscriptions.services[grant.service], ChargePremiumTBL::GetData(grant.service)->purchaseDay);
      return ReplyToCheck(session, Granted, grant);
    case ChargeType::MissionPackage:
      BuyPackage(session.user(), goods.itemID);
      return ReplyToCheck(session, Granted, grant);
    case ChargeType::UserPackage:
      DeliverPicks(session.user(), goods);
      session.user().Of<ShopRecord>().CountPurchase(goods);
      return ReplyToCheck(session, Granted, grant);
    case ChargeType::TodayPlayer: {
      Card card = session.user().Of<TodayPlayers>().Sell(session.peers());
      SendMail(session.user(), card, MailKind::Purchase);
      grant.playerID = card.playerID;
      grant.playStyle = card.playStyle;
      return ReplyToCheck(session, Granted, grant);
    }
    case ChargeType::MontylyPass:
      grant.monthlyPass = goods.charge.tag;
      grant.secondsLeft = Extend(subscriptions.passes[grant.monthlyPass], Subscriptions::kPassDays);
      break;
    default:
      break;
  }
  Delivery delivery = Deliver(session.user(), goods, count);
  ReplyToCheck(session, Granted, grant);
  if (delivery.isOpened) OpenItem(session, goods.itemID, count);
}
