/*
 * Defines the curves that the header declares, by including the same list with macros that
 * generate code. Each curve is a `StatCurve` with its own data, offered to the table register
 * under its name, and the public `GetData` forwards to it.
 */
#include "match/physics/tables/StatCurves.h"

#include "app/tables/TableRegister.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "match/physics/tables/StatLevels.h"

namespace {

/// A table with one line for each stat level. The first cell names the level and is not read; the others have the
/// values.
class StatCurve : public ITable {
 public:
  StatCurve(const char* name, int columns) : name_(name), columns_(columns) {}

  float GetData(float stat) const {
    int line = std::max(StatLevels::IndexOf(TruncToInt(stat)), 0);
    if (line >= Count(data) / columns_) return 0;
    // Lines lie one after another in `data`. With several columns, the current level picks the
    // column.
    return AtOrEmpty(data, line * columns_ + (columns_ > 1 ? ToInt(GlobalConstTBL::level) : 0));
  }

  std::string name() const override { return name_; }
  std::string ToString() const override { return Format("{0}({1})", name_, Count(data) / columns_); }
  void Destroy() override { data.clear(); }

 private:
  bool Load() override {
    return ReadRows([this](const Row& row) {
      // Rows beyond one per stat level are ignored.
      if (Count(data) == StatLevels::Length() * columns_) return;
      for (int column = 1; column <= columns_; ++column) data.push_back(row.Float(column));
    });
  }

  const char* name_;
  int columns_;
  std::vector<float> data;
};

}  // namespace

// The curve is a local static, so it is built on first use, whatever the order in which static
// objects are initialized.
#define DEFINE_CURVE(Name, columns)                                       \
  static StatCurve& Curve##Name() {                                       \
    static StatCurve curve(#Name, columns);                               \
    return curve;                                                         \
  }                                                                       \
  float Name::GetData(float stat) { return Curve##Name().GetData(stat); } \
  [[maybe_unused]] static const bool offered##Name =                      \
      TableRegister::Offer(#Name, []() -> ITable& { return Curve##Name(); });
#define CURVE(Name) DEFINE_CURVE(Name, 1)
#define LEVEL_CURVE(Name) DEFINE_CURVE(Name, ToInt(GlobalConstLevel::Max))
#include "match/physics/tables/StatCurves.inc"
