#include "standin/Answer.h"
#include "standin/store/Payments.h"

using namespace StandIn;

namespace {

constexpr uint8_t kNothingToGrant = 2;
constexpr int kMonth = 30 * 86400;

struct Product {
  std::string_view id = {};
  int cash = 0, item = 0, monthlyPass = 0, service = 0;
};
constexpr Product kProducts[] = {
    {.id = "qsl.diamonds_100", .cash = 100},    {.id = "qsl.diamonds_550", .cash = 550},
    {.id = "qsl.diamonds_1200", .cash = 1200},  {.id = "qsl.monthly_pass", .cash = 200, .monthlyPass = 1},
    {.id = "qsl.rookie_bundle", .item = 111},   {.id = "qsl.road_to_the_top"},
    {.id = "qsl.premium_service", .service = 1}};

const Product* FindProduct(std::string_view id) {
  return FindIf(kProducts, [&](const Product& product) { return product.id == id; });
}

void ReplyToCheck(Session& session, uint8_t result, const Product& product) {
  constexpr uint8_t kUnused = 0;
  int seconds = product.monthlyPass || product.service ? kMonth : 0;
  std::string storeKey = product.id.empty() ? "" : Replace(product.id, "qsl.", "") + ".2";
  session.Reply(result, /*goods*/ 0, product.item, /*player, style*/ 0, 0, kUnused, 0, 0, 0, product.monthlyPass,
                product.service, seconds, session.user().cash, kUnused, Ascii{storeKey}, Ascii{""}, /*motion*/ 0);
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_IAP_INIT) {
  in.ReadStringA();
  const Product* product = FindProduct(in.ReadStringA());
  if (!product) return session.Reply(kRefused);
  session.Reply(kOK, 0, Ascii{""}, Ascii{product->id});
}

ANSWER(PROTOCOL_TYPE::R_IAP_VERIFY) {
  std::optional<std::string> paid = session.user().Of<Payments>().Settle();
  const Product* product = FindProduct(paid.value_or(""));
  if (!product) return ReplyToCheck(session, paid ? kRefused : kNothingToGrant, {});

  User& user = session.user();
  user.cash += product->cash;
  if (product->item) {
    int id = user.NewUniqueID();
    user.items[id] = {id, product->item};
  }
  ReplyToCheck(session, kOK, *product);
}
