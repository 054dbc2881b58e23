#include "app/tables/TableBinary.h"
#include "app/tables/TableManager.h"
#include "engine/services/Files.h"
#include "engine/services/Resources.h"
#include "tests/support/Tables.h"

using testing::ElementsAre;

namespace {

GAME_ENUM(Hand, int, Left, Right)

struct BatData {
  int id;
  std::string name;
  float weight;
};

class BatTBL : public KeyedTable<BatTBL, BatData, &BatData::id> {
  BatData ReadRow(const Row& row) override { return {row.Int(0), row.Text(1), row.Float(2)}; }
};

class AbsentTBL : public ListTable<AbsentTBL, int> {
  int ReadRow(const Row& row) override { return row.Int(0); }
};

TableReader ReaderOf(std::string text) {
  Resources::Override("TBL/Sample.csv", std::move(text));
  TableReader reader;
  EXPECT_TRUE(reader.Open("TBL", "Sample", true));
  return reader;
}

/// "a|b/c" for the rows (a, b) and (c).
std::string CellsOf(TableReader reader) {
  std::vector<std::string> rows;
  reader.ReadRows([&](const Row& row) {
    rows.push_back(row.Text(0));
    for (int i = 1; i < row.size(); ++i) rows.back() += "|" + row.Text(i);
  });
  return Join(rows, "/");
}

}  // namespace

TEST(TableReader, SplitsLinesAndCells) {
  const std::pair<const char*, const char*> cases[] = {
      {"1,,3\n1,2,", "1||3/1|2|"}, {"a\r\nb\rc\n", "a/b/c"},     {"a\nb\n\nc\n", "a/b"},  {"a\r\n\r\nb", "a"},
      {"a\n \nb", "a/ /b"},        {"\xEF\xBB\xBFx, y", "x| y"}, {"Ver.5\n1", "Ver.5/1"}, {"", ""}};
  for (auto [text, cells] : cases) EXPECT_EQ(CellsOf(ReaderOf(text)), cells) << text;
}

TEST(TableReader, ReadsOnlyARealVersionLineAsAVersion) {
  int version = -1;
  TableReader reader = ReaderOf("Ver.5\n1,2");
  EXPECT_TRUE(reader.ReadVersion(version));
  EXPECT_EQ(version, 5);
  EXPECT_EQ(CellsOf(reader), "1|2");

  reader = ReaderOf("Version1\n2");
  EXPECT_FALSE(reader.ReadVersion(version));
  EXPECT_EQ(version, 0);
  EXPECT_EQ(CellsOf(reader), "Version1/2");
}

TEST(TableReader, ConvertsCells) {
  TableReader reader = ReaderOf(" +7 ,5000000000,-1.5e1,2,True,Right,1,256");
  Row row;
  ASSERT_TRUE(reader.ReadLine(row));
  EXPECT_EQ(row.Int(0), 7);
  EXPECT_EQ(row.Long(1), 5'000'000'000);
  EXPECT_EQ(row.Float(2), -15);
  EXPECT_TRUE(row.Bool(3) && row.Bool(4));
  EXPECT_EQ(row.Enum<Hand>(5), Hand::Right);
  EXPECT_EQ(row.Enum<Hand>(6), Hand::Right);
  EXPECT_THAT(row.Ints<2>(3, 3), ElementsAre(2, 1));
  EXPECT_THROW(row.Int(1), CellError);
  EXPECT_THROW(row.Byte(7), CellError);
  EXPECT_THROW(row.Enum<Hand>(4), CellError);
}

TEST(Table, NamesThePlaceOfAFaultAndKeepsTheRowsBeforeIt) {
  const std::pair<const char*, const char*> cases[] = {{"2,b,heavy", "TBL/BatTBL, line 2, column 3: 'heavy'"},
                                                       {",b,1", "TBL/BatTBL, line 2, column 1: ''"},
                                                       {"2", "TBL/BatTBL, line 2, column 2: the row is too short"},
                                                       {"1,b,1", "TBL/BatTBL, line 2, column 1: repeated key"}};
  for (auto [line, report] : cases) {
    Log::Capture log;
    TableText bats(BatTBL::Inst(), Format("1,a,0.9\n{0}\n3,c,1", line));
    EXPECT_FALSE(bats.isLoaded);
    EXPECT_TRUE(log.Has(report)) << line;
    EXPECT_EQ(BatTBL::Inst().ToString(), "BatTBL(1)");
    EXPECT_EQ(BatTBL::Find(1)->name, "a");
  }
}

TEST(Table, AKeptRowOutlivesTheNextLoad) {
  TableText first(BatTBL::Inst(), "1,ash,0.9");
  Ptr<const BatData> kept = BatTBL::Keep(BatTBL::Find(1));
  TableText second(BatTBL::Inst(), "2,maple,1");
  EXPECT_EQ(BatTBL::Find(1), nullptr);
  EXPECT_EQ(kept->name, "ash");
}

TEST(TableManager, AMissingTableIsNamedAndTheOthersLoad) {
  Log::Capture log;
  Resources::Override("TBL/BatTBL.csv", "1,ash,0.9");
  TableManager manager;
  manager.Register(&AbsentTBL::Inst());
  manager.Register(&BatTBL::Inst());
  EXPECT_FALSE(manager.Register(&BatTBL::Inst()));

  EXPECT_FALSE(manager.Initialize());
  EXPECT_THAT(manager.failed, ElementsAre("AbsentTBL"));
  EXPECT_TRUE(log.Has("TBL/AbsentTBL"));
  EXPECT_NE(BatTBL::Find(1), nullptr);

  manager.Destroy();
  EXPECT_FALSE(manager.isValid());
  EXPECT_EQ(BatTBL::Find(1), nullptr);
}

TEST(TableBinary, ReadsBackWhatItWrote) {
  TemporaryFolder folder;
  TableBinWriter writer;
  writer.Write(1);
  writer.Open(folder.path(), "Sample");
  writer.Write(int16_t{-2});
  TableExtension::WriteEx(writer, "");
  writer.Write(std::string(200, 'x'));
  writer.Write(true);
  writer.Write(1.5);
  writer.Close();
  std::string bytes = Files::Read(folder / "Sample.bytes").value();
  EXPECT_EQ(bytes.substr(0, 7), "\xFE\xFF\x01@\xC8\x01x");

  Resources::Override("TBL/Sample.bytes", bytes);
  TableBinReader reader;
  EXPECT_EQ(reader.ReadInt32(), 0);
  ASSERT_TRUE(reader.Open("TBL", "Sample"));
  EXPECT_EQ(reader.ReadInt16(), -2);
  EXPECT_EQ(TableExtension::ReadStringEx(reader), "");
  EXPECT_EQ(reader.ReadString(), std::string(200, 'x'));
  EXPECT_TRUE(reader.ReadBoolean());
  EXPECT_EQ(reader.ReadDouble(), 1.5);
  EXPECT_THROW(reader.ReadByte(), GameError);
  EXPECT_THROW(writer.Open(folder / "no/such/folder"), GameError);
}
