#pragma once

class ITable;

/// Loads and empties the registered tables, in the order of their registration.
class TableManager : public Singleton<TableManager> {
 public:
  bool Register(ITable* tbl);
  /// Loads every table, even if one of them fails. False if any table is missing or damaged.
  bool Initialize();
  /// Empties every table and forgets the registrations.
  void Destroy();
  void SaveBinary(const std::filesystem::path& dir, bool isReload);

  bool isValid() const { return !lstTable.empty(); }
  std::string ToString() const { return Format("TableManager({0})", lstTable.size()); }

  template <class... Args>
  static void Log(std::string_view format, const Args&... args) {
    Write(::Log::Level::Info, Format(format, args...));
  }
  template <class... Args>
  static void LogError(std::string_view format, const Args&... args) {
    Write(::Log::Level::Error, Format(format, args...));
  }

  std::vector<ITable*> lstTable;
  /// The names of the tables that the last `Initialize` could not load.
  std::vector<std::string> failed;

 private:
  static void Write(::Log::Level level, const std::string& message);
};
