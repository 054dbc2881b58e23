#pragma once

/// One line of a log that shows how a mode is balanced.
class IMatchLogData {
 public:
  virtual ~IMatchLogData() = default;

  /// Without folder, team name and extension.
  virtual std::string GetFileNameString() const = 0;
  // Both without a line break.
  virtual std::string GetFieldNameString() const = 0;
  virtual std::string GetMatchDataString() const = 0;
};

namespace MatchLogger {

/// Appends the line to the file of the user's team and that kind of log; a new file begins with the column names.
/// Throws when it cannot be written.
void Output(const IMatchLogData& data, std::string_view filePath = {});

}  // namespace MatchLogger
