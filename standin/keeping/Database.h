#pragma once

struct sqlite3;

namespace StandIn {

/// The one SQLite file: a text for each user and subject. Whatever fails throws, and has changed nothing.
class Database {
 public:
  static constexpr const char* kInMemory = ":memory:";

  /// Written with an empty text, it goes.
  struct Row {
    int userKey;
    std::string subject, text;
  };

  /// No other program can open the file meanwhile.
  explicit Database(const std::string& file);

  std::vector<Row> ReadAll();
  void Write(std::span<const Row> rows);
  void Run(const char* sql);
  /// Into a file that does not exist yet.
  void CopyTo(const std::string& file);

 private:
  std::unique_ptr<sqlite3, int (*)(sqlite3*)> handle_;
};

}  // namespace StandIn
