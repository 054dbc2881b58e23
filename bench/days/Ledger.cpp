/*
 * Measures what an account holds and adds up, under each name, what was earned and spent.
 * Worth::Of sums up an account, and Book puts the differences between two such sums into the entry
 * that EntryOf finds or sets up. Balance, Sorted and Add work on the same fixed array of entries.
 */
#include "bench/days/Ledger.h"

#include "cards/PlayerEnums.h"
#include "standin/User.h"
#include "standin/shop/Catalogue.h"

namespace {

constexpr double Worth::* kParts[] = {&Worth::gold, &Worth::diamonds, &Worth::goods};

/// The shop's price of one item with this id, converted to gold; 0 if the shop does not sell it.
double PriceOf(int itemID) {
  static const std::map<int, double> kPrices = [] {
    std::map<int, double> prices;
    for (const StandIn::Goods& goods : StandIn::Catalogue()) {
      bool isForGold = goods.pays == GoodsBuyMethod::Gold, isForDiamonds = goods.pays == GoodsBuyMethod::Diamond;
      // The price is shared out over the items in a pack: 10 items for 5 diamonds come to 5 / 10 *
      // 200 = 100 gold each. A count of 0 is treated as 1.
      double price = double(goods.price) / std::max(1, goods.counts[0]) * (isForGold ? 1 : Worth::kDiamond);
      // The first valid price of an item stays, which matches the choice that Fan::ShelfOf makes.
      if (price > 0 && (isForGold || isForDiamonds)) prices.try_emplace(goods.itemID, price);
    }
    return prices;
  }();
  auto price = kPrices.find(itemID);
  return price == kPrices.end() ? 0 : price->second;
}

}  // namespace

Worth Worth::Of(const StandIn::Account& account) {
  Worth worth{.gold = double(account.gold), .diamonds = double(account.cash)};
  worth.goods = account.mileage * kMileage + account.trainingPoints * kTrainingPoint;
  for (const auto& [id, card] : account.cards) worth.goods += card.price + card.enchantExp.gained;
  for (const auto& [id, item] : account.items) worth.goods += PriceOf(item.itemID) * item.count;
  return worth;
}

void Ledger::Book(std::string_view what, const Worth& before, const Worth& after) {
  Entry& entry = EntryOf(what);
  ++entry.count;
  for (auto part : kParts) {
    // Paying 7000 gold for goods worth 5000 adds 7000 to the gold spent and 5000 to the goods
    // earned.
    double change = after.*part - before.*part;
    Worth& side = change > 0 ? entry.earned : entry.spent;
    side.*part += std::abs(change);
  }
}

void Ledger::Add(const Ledger& other) {
  for (const Entry& from : other.entries_) {
    if (from.count == 0) continue;
    Entry& to = EntryOf(from.name.data());
    to.count += from.count;
    for (auto part : kParts) {
      to.earned.*part += from.earned.*part;
      to.spent.*part += from.spent.*part;
    }
  }
}

Worth Ledger::Balance() const {
  Worth balance;
  for (const Entry& entry : entries_) {
    for (auto part : kParts) balance.*part += entry.earned.*part - entry.spent.*part;
  }
  return balance;
}

std::vector<Ledger::Entry> Ledger::Sorted() const {
  auto moved = [](const Entry& entry) { return entry.earned.all() + entry.spent.all(); };
  std::vector<Entry> sorted(entries_.begin(), entries_.end());
  std::erase_if(sorted, [&](const Entry& entry) { return moved(entry) == 0; });
  std::ranges::sort(sorted, std::greater(), moved);
  return sorted;
}

Ledger::Entry& Ledger::EntryOf(std::string_view name) {
  for (Entry& entry : entries_) {
    // Places fill up from the front, so the first free one means that the name is new, and it
    // takes the name at once. Names are cut to 47 characters, both here and in the comparison;
    // longer ones that begin alike share an entry.
    if (entry.name[0] == 0) name.copy(entry.name.data(), entry.name.size() - 1);
    if (name.substr(0, entry.name.size() - 1) == entry.name.data()) return entry;
  }
  throw GameError("the ledger is full");
}
