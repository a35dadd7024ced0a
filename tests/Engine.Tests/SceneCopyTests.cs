using System.Numerics;

namespace Wickward.Engine.Tests;

public class SceneCopyTests : TestWorld
{
    interface IAttack { int Damage { get; } }

    class Bite : IAttack
    {
        public int Damage { get; set; }
    }

    class Throw : IAttack
    {
        int m_damage = 1;
        public SceneObject? From;
        public int Damage => m_damage;
    }

    class Row
    {
        public SceneObject? Sender { get; set; }
        public SceneObject? Target { get; set; }
        public string Method { get; set; } = "";
    }

    class Beast : Component
    {
        public int Changes;
        int m_hp = 3;
        float m_timer;
        Ease m_ease;
        Color m_eyes;
        Vector2 m_reach;
        SceneObject m_head = null!;
        Beast? m_mate;
        List<IAttack> m_attacks = [];
        List<Beast> m_pack = [];
        List<Row> m_rows = [];
        Template? m_shot;
        public int Hp => m_hp;
        public float Timer { get => m_timer; set => m_timer = value; }
        public Beast? Mate => m_mate;
        public SceneObject Head => m_head;
        public List<IAttack> Attacks => m_attacks;
        public List<Beast> Pack => m_pack;
        public List<Row> Rows => m_rows;
        public Template? Shot => m_shot;
        public string Look => $"{m_ease} {m_eyes.R} {m_reach.Y}";
        void Howl() => Changes++;
    }

    const string Wolf = """
        {
          "name": "wolf", "tag": "monster",
          "SceneCopyTests.Beast": {
            "m_hp": 9, "m_ease": "InBack", "m_eyes": "#ff0000", "m_reach": [1, 2], "m_head": "head", "m_mate": "cub",
            "m_attacks": [{"type": "Bite", "damage": 4}, {"type": "Throw", "m_damage": 2, "from": "head"}],
            "m_pack": ["cub", "."], "m_shot": "wolf",
            "m_rows": [{"target": "cub", "method": "Howl"}], // called by name
          },
          "children": [
            {"name": "body", "children": [{"name": "head"}]},
            {"name": "cub", "active": false, "at": [1, 0], "SceneCopyTests.Beast": {}},
          ],
        }
        """;

    [Fact]
    public void Templates_fill_fields_of_every_kind_and_each_copy_has_its_own()
    {
        var template = Template.Provide("wolf", Wolf);
        var a = Scene.Instantiate(template, at: new(5, 5)).Need<Beast>();
        var b = Scene.Instantiate("wolf").Need<Beast>();
        foreach (var beast in (Beast[])[a, b])
        {
            Assert.Equal((9, "InBack 1 2", "monster"), (beast.Hp, beast.Look, beast.Object.Tag));
            Assert.Equal(beast.Object.FindDeep("head"), beast.Head);
            Assert.Equal(beast.Object.Find("cub"), beast.Mate!.Object);
            Assert.Equal([beast.Mate, beast], beast.Pack);
            Assert.Equal([4, 2], beast.Attacks.Select(x => x.Damage));
            Assert.Equal(beast.Head, ((Throw)beast.Attacks[1]).From);
            beast.Rows[0].Target!.SendMessage(beast.Rows[0].Method);
            Assert.Equal(1, beast.Mate.Changes);
            Assert.Same(template, beast.Shot);
        }
        Assert.NotSame(a.Attacks[0], b.Attacks[0]);
        Assert.Equal(new Vector2(6, 5), a.Mate!.Object.Position);
    }

    [Fact]
    public void A_copy_of_a_living_object_points_into_itself_and_begins_its_own_life()
    {
        Template.Provide("wolf", Wolf);
        var den = new SceneObject("den") { LocalPosition = new(10, 0), LocalScale = new(-1, 1) };
        var old = Scene.Instantiate("wolf", den).Need<Beast>();
        var stranger = new SceneObject("stranger").Add<Beast>();
        old.Timer = 7;
        old.Changes = 2;
        old.Pack.Add(stranger);
        old.Object.LocalPosition = new(1, 0);

        var copy = Scene.Instantiate(old, new SceneObject("cage"), keepWorld: true);
        Assert.Equal((9, 2, 0f), (copy.Hp, copy.Changes, copy.Timer));
        Assert.Equal([copy.Mate!, copy, stranger], copy.Pack);
        Assert.Equal(copy.Object.FindDeep("head"), copy.Head);
        Assert.Equal((new Vector2(9, 0), new Vector2(-1, 1)), (copy.Object.Position, copy.Object.WorldScale));
        Assert.Equal(new Vector2(8, 0), copy.Mate!.Object.Position);
    }

    class Ears : Component
    {
        public int Heard { get; private set; }
        protected internal override void Awake() => Object.GetInChildren<Button>()!.Clicked += () => Heard++;
    }

    [Fact]
    public void A_copied_button_does_what_the_original_does()
    {
        var row = new SceneObject("row");
        var button = new SceneObject("button", row).Add<Button>();
        var inside = row.Add<Beast>();
        var outside = new SceneObject("panel").Add<Beast>();
        button.OnClick.Add(new Handler { Target = inside, Method = "Howl" });
        button.Clicked += () => outside.Changes += row.ChildCount;
        row.Add<Ears>();
        var copy = Scene.Instantiate(row);
        copy.Find("button")!.Need<Button>().Click();
        Assert.Equal((1, 0, 1), (copy.Need<Beast>().Changes, inside.Changes, outside.Changes));
        Assert.Equal((1, 0), (copy.Need<Ears>().Heard, row.Need<Ears>().Heard));
    }

    [Fact]
    public void One_template_in_another_is_changed_where_it_is_used()
    {
        Template.Provide("wolf", Wolf);
        Template.Provide("pair", """
            {
              "name": "pair",
              "SceneCopyTests.Beast": {"m_pack": ["old", "young/cub"]},
              "children": [
                {"use": "wolf", "name": "old", "m_hp": 20, "children": [{"name": "body/head", "at": [0, 3]}]},
                {"use": "wolf", "name": "young", "SceneCopyTests.Beast": {"m_head": "body", "m_attacks": []}, "children": [{"name": "tail"}]},
              ],
            }
            """);
        var pair = Scene.Instantiate("pair");
        var (old, young) = (pair.Find("old")!.Need<Beast>(), pair.Find("young")!.Need<Beast>());
        Assert.Equal((20, 9), (old.Hp, young.Hp));
        Assert.Equal((new Vector2(0, 3), "body"), (old.Head.Position, young.Head.Name));
        Assert.Equal((2, 0), (old.Attacks.Count, young.Attacks.Count));
        Assert.Equal([old, young.Mate!], pair.Need<Beast>().Pack);
        Assert.Equal("tail", young.Object.Children[^1].Name);
    }

    [Theory]
    [InlineData("""{"m_hpp": 3, "SceneCopyTests.Beast": {}}""", "m_hpp: unknown field 'm_hpp'; did you mean 'm_hp'?")]
    [InlineData("""{"Boxcolider": {}}""", "Boxcolider: unknown component 'Boxcolider'; did you mean 'BoxCollider'?")]
    [InlineData("""{"BoxCollider": {"sise": 1}}""", "BoxCollider.sise: unknown field of BoxCollider 'sise'; did you mean 'size'?")]
    [InlineData("""{"BoxCollider": {"size": [1]}}""", "BoxCollider.size: [1] is not [x, y]")]
    [InlineData("""{"SceneCopyTests.Beast": {"m_hp": "many"}}""", "SceneCopyTests.Beast.m_hp: \"many\" is no whole number")]
    [InlineData("""{"SceneCopyTests.Beast": {"m_ease": "InBak"}}""", "SceneCopyTests.Beast.m_ease: unknown Ease 'InBak'; did you mean 'InBack'?")]
    [InlineData("""{"SceneCopyTests.Beast": {"m_attacks": [{"type": "Byte"}]}}""", "m_attacks[0]: unknown IAttack 'Byte'; did you mean 'Bite'?")]
    [InlineData("""{"SceneCopyTests.Beast": {"m_head": "haed"}, "children": [{"name": "head"}]}""", "m_head: unknown object 'haed'; did you mean 'head'?")]
    [InlineData("""{"SceneCopyTests.Beast": {"m_mate": "head"}, "children": [{"name": "head"}]}""", "m_mate: 'head' has no Beast")]
    [InlineData("""{"SceneCopyTests.Beast": {"m_rows": [{"target": ".", "method": "Howll"}]}}""", "unknown method on 'text' 'Howll'; did you mean 'Howl'?")]
    [InlineData("""{"SceneCopyTests.Beast": {"m_shot": "wolff"}}""", "m_shot: unknown Template 'wolff'; did you mean 'wolf'?")]
    [InlineData("""{"children": [{"name": "a", "use": "wulf"}]}""", "children[0] (a).use: unknown template 'wulf'; did you mean 'wolf'?")]
    [InlineData("""{"name": "a",, }""", "text: line 1")]
    public void Errors_name_file_path_and_the_nearest_right_spelling(string json, string expected)
    {
        Template.Provide("wolf", Wolf);
        var error = Assert.Throws<DataException>(() => Template.Parse(json)).Lines;
        Assert.StartsWith("text: ", Assert.Single(error));
        Assert.Contains(expected, error[0]);
    }
}
