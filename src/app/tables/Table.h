#pragma once

#include "app/tables/TableReader.h"

/// A master data table: read once at start-up, then only looked up.
class ITable {
 public:
  virtual ~ITable() = default;

  virtual std::string ToString() const { return name(); }
  /// Replaces the contents by those of the file. After an error the rows before the bad one stay.
  bool Initialize();
  virtual void Destroy() {}

  /// The name of the class.
  virtual std::string name() const;
  /// The name of the file, from `TableOrder.inc`; usually that of the class.
  std::string fileName() const;

 protected:
  virtual bool Load() = 0;
  /// Visits the rows of this table's own file.
  bool ReadRows(const RowVisitor& visit) const { return ReadTable("TBL", fileName(), visit); }
};

/// A table of any shape, which writes its own `Load` and `Destroy`.
template <class T>
class CustomTable : public ITable, public Singleton<T> {};

/// A table of one record per line, in file order.
template <class T, class Data>
class ListTable : public CustomTable<T> {
 public:
  static const std::vector<Data>& Rows() { return *Self().lstData; }

  /// The first row that passes `test`, or null.
  template <class Test>
  static const Data* FindRow(Test test) {
    return FindIf(Rows(), test);
  }
  /// `FindRow(&XData::uid, 7)`
  template <class Field, class Value>
  static const Data* FindRow(Field field, const Value& value) {
    return FindRow([&](const Data& data) { return data.*field == value; });
  }
  template <class Test>
  static std::vector<const Data*> FindRows(Test test) {
    std::vector<const Data*> found;
    for (const Data& data : Rows()) {
      if (test(data)) found.push_back(&data);
    }
    return found;
  }
  template <class Field, class Value>
  static std::vector<const Data*> FindRows(Field field, const Value& value) {
    return FindRows([&](const Data& data) { return data.*field == value; });
  }
  static const Data* RandomRow() { return Rows().empty() ? nullptr : &Rows()[Random::Int(0, Count(Rows()))]; }

  /// Keeps a row that was just looked up, even after the table is loaded again.
  static Ptr<const Data> Keep(const Data* data) {
    return data ? std::shared_ptr<const Data>(Self().lstData, data) : nullptr;
  }

  std::string ToString() const override { return Format("{0}({1})", this->name(), lstData->size()); }
  void Destroy() override { lstData = std::make_shared<std::vector<Data>>(); }

 protected:
  virtual Data ReadRow(const Row& row) = 0;
  /// Override to leave rows out, or to index them.
  virtual void Add(Data&& data) { lstData->push_back(std::move(data)); }
  bool Load() override {
    TableReader reader;
    if (!reader.Open("TBL", this->fileName(), isBuiltIn())) return false;
    // Growing would move every record several times, which costs more than reading them.
    lstData->reserve(reader.linesLeft());
    return reader.ReadRows([this](const Row& row) { Add(ReadRow(row)); });
  }
  /// Whether the file ships with the application instead of being downloaded.
  virtual bool isBuiltIn() const { return false; }

  std::shared_ptr<std::vector<Data>> lstData = std::make_shared<std::vector<Data>>();

 private:
  static ListTable& Self() { return T::Inst(); }
};

/// A list whose rows are also found by the field `key`, which no two of them share.
template <class T, class Data, auto key>
class KeyedTable : public ListTable<T, Data> {
 public:
  using Key = std::remove_cvref_t<std::invoke_result_t<decltype(key), const Data&>>;

  static const Data* Find(const Key& wanted) {
    const KeyedTable& self = T::Inst();
    auto place = self.dicData.find(wanted);
    return place == self.dicData.end() ? nullptr : &(*self.lstData)[place->second];
  }
  static const Data* GetData(const Key& wanted) { return Find(wanted); }

  void Destroy() override {
    ListTable<T, Data>::Destroy();
    dicData.clear();
  }

 protected:
  void Add(Data&& data) override {
    if (!dicData.emplace(std::invoke(key, data), this->lstData->size()).second) throw GameError("repeated key");
    ListTable<T, Data>::Add(std::move(data));
  }

 private:
  std::unordered_map<Key, size_t> dicData;
};

namespace TableRegister {
bool Offer(std::string_view name, ITable& (*instance)());
}

/// Put this into the source file of a table, so that the start-up loads it. The order of loading is that of
/// `TableOrder.inc`.
#define TABLE(Class)                                  \
  [[maybe_unused]] static const bool offered##Class = \
      TableRegister::Offer(#Class, []() -> ITable& { return Class::Inst(); });
