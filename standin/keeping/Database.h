#pragma once

struct sqlite3;

namespace StandIn {

/// The SQLite file, with one text for each user and subject. A call that fails throws, and has changed nothing.
class Database {
 public:
  static constexpr const char* kInMemory = ":memory:";

  /// One record; writing it with an empty text deletes it.
  struct Row {
    int userKey;
    std::string subject, text;
  };

  /// Opens the file, and keeps other programs from using it.
  explicit Database(const std::string& file);

  std::vector<Row> ReadAll();
  void Write(std::span<const Row> rows);
  void Run(const char* sql);
  /// Copies everything into a file that does not exist yet.
  void CopyTo(const std::string& file);

 private:
  std::unique_ptr<sqlite3, int (*)(sqlite3*)> handle_;
};

}  // namespace StandIn
