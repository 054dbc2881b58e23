#include "bench/days/Ledger.h"

#include "cards/PlayerEnums.h"
#include "standin/User.h"

namespace {

constexpr double Worth::*kParts[] = {&Worth::gold, &Worth::diamonds, &Worth::goods};

/// What a shop asks for one, in gold.
double PriceOf(int itemID) {
  static const std::map<int, double> kPrices{
      {101, 7000},  {102, 12000},  {103, 24000}, {104, 100000}, {105, 15000},  {106, 2000},  {107, 12000},
      {111, 90000}, {112, 260000}, {115, 75000}, {201, 300},    {202, 500},    {203, 2000},  {204, 6000},
      {205, 2000},  {206, 60000},  {207, 6000},  {208, 3300},   {209, 12500},  {210, 70000}, {211, 2000},
      {212, 5000},  {213, 2000},   {241, 500},   {242, 800},    {243, 1500},   {244, 2500},  {245, 5000},
      {246, 10000}, {247, 25000},  {248, 27000}, {249, 22000},  {250, 110000}, {255, 3000},  {260, 200},
      {261, 3000},  {262, 10000},  {263, 2000},  {264, 90000},  {301, 8000},   {302, 20000}};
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
    if (entry.name[0] == 0) name.copy(entry.name.data(), entry.name.size() - 1);
    if (name.substr(0, entry.name.size() - 1) == entry.name.data()) return entry;
  }
  throw GameError("the ledger is full");
}
