#include "ui/lists/PagedStrip.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/CenterOnChild.h"
#include "engine/ui/Grid.h"

void PagedStrip::Describe(Fields& f) { FIELDS(pageTemplate, grid, center); }

Ref<Object> PagedStrip::AddPage(float seconds) {
  Ref<Object> page = Instantiate(pageTemplate, grid->object());
  page->name = std::to_string(pageCount());
  page->SetActive(true);
  pages.push_back({page, seconds});
  return page;
}

void PagedStrip::StartPaging() {
  grid->Reposition();
  scrollTimer = 1;
  center->onCenter.Set({this, &PagedStrip::OnCenter});
  center->onFinished.Set({this, [this] { m_DeltaTime = 0; }});
  OnPage();
}

void PagedStrip::Rewind() {
  if (!pages.empty()) center->CenterOn(pages.front().object, true);
  m_DeltaTime = 0;
}

void PagedStrip::CenterOn(int idx) {
  if (pages.empty()) return;
  m_DeltaTime = -1;
  center->CenterOn(pages[(idx + pageCount()) % pageCount()].object);
}

void PagedStrip::OnCenter() {
  for (int page = 0; page < pageCount(); ++page) {
    if (pages[page].object == center->centeredObject()) m_Index = page;
  }
  OnPage();
}

void PagedStrip::OnUpdate() {
  if (scrollTimer > 0) {
    scrollTimer -= Time::delta;
  } else if (!pages.empty() && m_DeltaTime >= 0 && (m_DeltaTime += Time::delta) >= pages[m_Index].seconds) {
    CenterOn(m_Index + 1);
  }
}
