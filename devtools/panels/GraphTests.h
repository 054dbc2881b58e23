#pragma once

#include "engine/scene/Object.h"

/// A line graph of fourteen values.
class GraphTest : public Component {
 public:
  void Describe(Fields& f) override;
  void UpdateSeries(bool bRandom);

 protected:
  void OnStart() override { UpdateSeries(false); }

 private:
  Ref<Object> graph;
};

/// A radar graph of two sets of seven values.
class GraphTest2 : public Component {
 public:
  void Describe(Fields& f) override;
  void UpdateSeries(bool bRandom);

 protected:
  void OnStart() override { UpdateSeries(false); }

 private:
  Ref<Object> rader;
};
