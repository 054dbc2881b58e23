#pragma once

class Mesh;
class MeshRenderer;

/// Seats the fans, keeps them moving, and brings them to their feet when the home team gives them cause.
class StadiumCrowd : public Component {
 protected:
  void OnCreate() override;
  void OnUpdate() override;

 private:
  /// A mesh has a point for each fan; the shader needs the four corners of his picture.
  static Ptr<Mesh> Seated(const Mesh& fans);

  std::vector<Ref<MeshRenderer>> blocks_;
  /// The share of them that is jumping.
  float cheer_ = 0;
  float seconds_ = 0;
};
