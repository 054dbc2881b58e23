/*
 * Reads layouts from strings and checks how they fill the described fields of a component, how
 * damaged ones are reported and what a component without a layout file gets. Files are simulated
 * by overriding resources, which the fixture clears after each test.
 */
#include "engine/layout/LayoutReader.h"
#include "engine/layout/Template.h"
#include "engine/ui/Label.h"
#include "tests/support/engine/EngineTest.h"

namespace {

// Has one field of each kind that a layout can fill: a component, an object, a nested struct, a
// list and an array of fixed size.
struct Form : Component {
  struct Line {
    void Describe(Fields& f) {
      FIELD(label);
      FIELD(weight);
    }
    Ref<Label> label;
    int weight = 0;
  };

  void Describe(Fields& f) override {
    FIELD(title);
    FIELD(other);
    FIELD(head);
    FIELD(lines);
    FIELD(pair);
    METHOD(OnSend);
  }
  void OnSend() { ++sent; }

  Ref<Label> title;
  Ref<Object> other;
  Line head;
  std::vector<Line> lines;
  std::array<float, 2> pair{};
  int sent = 0;
};
TEMPLATE("Test/Form", Form)

struct LayoutReader : EngineTest {
  // Overrides outlive a test unless cleared, and would then be found by the tests after it.
  ~LayoutReader() override { Resources::ClearOverrides(); }
};

TEST_F(LayoutReader, FieldsComeFromAttributesAndFromTheNearestDescendant) {
  Resources::Override("Test/Piece.xml", R"(<Object><Label name="title" text="inner"/></Object>)");
  Template layout(ReadLayout(R"(
      <Form pair="1 2.5" other="piece/title" head.weight="3">
        <Use template="Test/Piece" name="piece"/>
        <Object><Object><Label name="title" text="far"/></Object></Object>
        <Object><Label name="title" text="near"/></Object>
        <Label name="head.label" text="head"/>
        <Row name="lines.0" weight="5"><Label name="label" text="zero"/></Row>
        <Label name="lines.1.label" text="one"/>
      </Form>)"));
  // The title is "near" because it lies less deep than "far", though it comes later. The equally
  // near "inner" belongs to a used template and is reached only through the path piece/title.
  Ref<Form> form = Instantiate(layout.root)->Get<Form>();
  EXPECT_EQ(form->title->text(), "near");
  EXPECT_EQ(form->other->Get<Label>()->text(), "inner");
  EXPECT_EQ(form->head.label->text(), "head");
  EXPECT_EQ(form->head.weight, 3);
  EXPECT_EQ(form->pair[1], 2.5f);
  // Stops the test here if the list is too short, since the lines below index it.
  ASSERT_EQ(form->lines.size(), 2u);
  EXPECT_EQ(form->lines[0].weight, 5);
  EXPECT_EQ(form->lines[1].label->text(), "one");
  // References must point into the new copy and not into the template it was made from.
  EXPECT_TRUE(form->lines[0].label->object().IsUnder(form->object()));
}

TEST_F(LayoutReader, ADamagedLayoutIsLoggedWithItsProblem) {
  const std::pair<const char*, const char*> cases[] = {
      {"<Form>\n<Label></Form>", "line 2"},
      {"<Form>\n\n<Lable/></Form>", "line 3: no component class"},
      {"<Form titel='x'/>", "has a field 'titel'"},
      {"<Form title='nobody'/>", "no object 'nobody'"},
      {"<Form><Row name='title'/></Form>", "'title' lacks the component"},
      {"<Form pair='1 2 3'/>", "holds only 2"},
      {"<Form size='wide'/>", "size=\"wide\""},
      {"<Form style='none such'/>", "no style 'none'"},
  };
  // Each case gets its own path, so no result can come from an earlier one, and the single error
  // must name both path and problem.
  for (int number = 0; auto [text, problem] : cases) {
    Log::Capture log;
    std::string path = Format("Test/Damaged{0}", number++);
    Resources::Override(path + ".xml", text);
    EXPECT_FALSE(LoadTemplate(path));
    EXPECT_THAT(log.errors,
                testing::ElementsAre(testing::AllOf(testing::HasSubstr(path), testing::HasSubstr(problem))));
  }
}

TEST_F(LayoutReader, ALayoutThatUsesItselfIsRefused) {
  Log::Capture log;
  // The layout contains itself, so reading it must end in a refusal and not in endless nesting.
  Resources::Override("Test/Loop.xml", "<Object><Use template='Test/Loop'/></Object>");
  EXPECT_FALSE(LoadTemplate("Test/Loop"));
}

TEST_F(LayoutReader, AComponentWithoutALayoutFileGetsAWorkingLayout) {
  // No file is overridden for this path, so the layout has to come from the described fields and
  // methods: a label that can be filled and something to tap for OnSend.
  Ref<Form> form = Instantiate(LoadTemplate<Form>("Test/Form"));
  form->head.label->SetText("filled");
  driver.Tap("OnSend");
  EXPECT_EQ(form->sent, 1);
  EXPECT_TRUE(driver.Sees("filled"));
  EXPECT_FALSE(LoadTemplate("Test/Unknown"));
}

}  // namespace
