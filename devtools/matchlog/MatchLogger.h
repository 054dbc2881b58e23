#pragma once

/// One line of a log of finished matches, by which developers check how well a mode is balanced.
class IMatchLogData {
 public:
  virtual ~IMatchLogData() = default;

  /// The part of the file's name that gives the kind of log, without the folder, the team and the extension.
  virtual std::string GetFileNameString() const = 0;
  // The names of the columns, and the values. Neither ends with a line break.
  virtual std::string GetFieldNameString() const = 0;
  virtual std::string GetMatchDataString() const = 0;
};

namespace MatchLogger {

/// Appends the line to the log of this kind for the user's team; a new file begins with the column names. Throws if the
/// file cannot be written.
void Output(const IMatchLogData& data, std::string_view filePath = {});

}  // namespace MatchLogger
