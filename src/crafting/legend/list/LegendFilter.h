#pragma once

struct LegendPlayerTBLData;
namespace Legend {
enum class FilterType : int;
}

/// Which cards of the selected type the list shows: those of a release, a club or a position.
class LegendFilter {
 public:
  struct Entry {
    /// By which the tables know it.
    int number = 0;
    StringId name;
  };

  /// Starts with the first release or club, or the starting pitchers.
  explicit LegendFilter(Legend::FilterType type);

  std::vector<Entry> Entries() const;
  std::vector<const LegendPlayerTBLData*> Legends() const;

  Legend::FilterType type;
  int number = 1;
};
