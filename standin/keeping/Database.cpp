#include "standin/keeping/Database.h"

#include <sqlite3.h>

#include <fstream>

namespace StandIn {
namespace {

constexpr int kVersion = 1;

class Statement {
 public:
  Statement(sqlite3* database, const char* sql) : database_(database) {
    Check(sqlite3_prepare_v2(database, sql, -1, &handle_, nullptr));
  }
  ~Statement() { sqlite3_finalize(handle_); }

  void Bind(int place, int value) { Check(sqlite3_bind_int(handle_, place, value)); }
  void Bind(int place, const std::string& text) {
    Check(sqlite3_bind_text(handle_, place, text.data(), Count(text), SQLITE_STATIC));
  }
  /// True when there is a row to read.
  bool Step() { return Check(sqlite3_step(handle_)) == SQLITE_ROW; }
  int Int(int column) { return sqlite3_column_int(handle_, column); }
  std::string String(int column) {
    const auto* text = sqlite3_column_text(handle_, column);
    return text ? reinterpret_cast<const char*>(text) : "";
  }

 private:
  int Check(int result) {
    if (result == SQLITE_BUSY) throw GameError("another stand-in is using it");
    if (result != SQLITE_OK && result != SQLITE_ROW && result != SQLITE_DONE)
      throw GameError(sqlite3_errmsg(database_));
    return result;
  }

  sqlite3* database_;
  sqlite3_stmt* handle_ = nullptr;
};

int Number(sqlite3* database, const char* sql) {
  Statement query(database, sql);
  return query.Step() ? query.Int(0) : 0;
}

}  // namespace

Database::Database(const std::string& file) : handle_(nullptr, sqlite3_close) {
  // Only the owner may read the file, because anybody could sign in with the account ids in it.
  if (file != kInMemory) {
    using enum std::filesystem::perms;
    std::ofstream(file, std::ios::app);
    std::error_code ignored;
    std::filesystem::permissions(file, owner_read | owner_write, ignored);
  }
  sqlite3* opened = nullptr;
  int result = sqlite3_open(file.c_str(), &opened);
  handle_.reset(opened);
  if (result != SQLITE_OK) throw GameError(sqlite3_errstr(result));

  Run("PRAGMA locking_mode = EXCLUSIVE");
  int version = Number(opened, "PRAGMA user_version");
  if (version > kVersion) throw GameError("a newer version wrote it");
  if (version < kVersion && Number(opened, "SELECT count(*) FROM sqlite_schema") > 0)
    throw GameError("another program wrote it");
  // With these settings a commit survives the end of this program without waiting for the disk.
  Run("PRAGMA journal_mode = WAL");
  Run("PRAGMA synchronous = NORMAL");
  if (version == kVersion) return;
  Run("BEGIN");
  Run("CREATE TABLE kept (user INTEGER, subject TEXT, record TEXT NOT NULL, PRIMARY KEY (user, subject))");
  Run(Format("PRAGMA user_version = {0}", kVersion).c_str());
  Run("COMMIT");
}

void Database::Run(const char* sql) { Statement(handle_.get(), sql).Step(); }

void Database::CopyTo(const std::string& file) {
  Statement copy(handle_.get(), "VACUUM INTO ?");
  copy.Bind(1, file);
  copy.Step();
}

std::vector<Database::Row> Database::ReadAll() {
  std::vector<Row> rows;
  for (Statement query(handle_.get(), "SELECT user, subject, record FROM kept"); query.Step();)
    rows.push_back({query.Int(0), query.String(1), query.String(2)});
  return rows;
}

void Database::Write(std::span<const Row> rows) {
  try {
    Run("BEGIN");
    for (const Row& row : rows) {
      bool isGone = row.text.empty();
      Statement change(handle_.get(), isGone ? "DELETE FROM kept WHERE user = ? AND subject = ?"
                                             : "INSERT OR REPLACE INTO kept VALUES (?, ?, ?)");
      change.Bind(1, row.userKey);
      change.Bind(2, row.subject);
      if (!isGone) change.Bind(3, row.text);
      change.Step();
    }
    Run("COMMIT");
  } catch (...) {
    sqlite3_exec(handle_.get(), "ROLLBACK", nullptr, nullptr, nullptr);
    throw;
  }
}

}  // namespace StandIn
