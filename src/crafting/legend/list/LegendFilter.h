#pragma once

struct LegendPlayerTBLData;
namespace Legend {
enum class FilterType : int;
}

/// Decides which craftable cards are listed: those of one release, of one club or of one position. Only legend cards or
/// only top cards are listed, whichever the user is viewing.
class LegendFilter {
 public:
  struct Entry {
    /// The number of the release, club or position in the tables.
    int number = 0;
    StringId name;
  };

  /// Starts with the first release, the first club or the starting pitchers.
  explicit LegendFilter(Legend::FilterType type);

  std::vector<Entry> Entries() const;
  std::vector<const LegendPlayerTBLData*> Legends() const;

  Legend::FilterType type;
  int number = 1;
};
