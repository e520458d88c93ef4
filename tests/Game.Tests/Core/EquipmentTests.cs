using System.Reflection;

namespace Duskfable.Game.Tests.Core;

public sealed class EquipmentTests : IDisposable
{
    private readonly CharacterStats _profile;
    private readonly InventoryManager _inventory;
    private readonly Host _host = new(new HostOptions());

    public EquipmentTests()
    {
        _inventory = Scene.Add(new Entity("Inventory").With(new InventoryManager())).Need<InventoryManager>();
        _profile = Scene.Add(new Entity("Profile").With(new CharacterStats())).Need<CharacterStats>();
        _host.Step();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Taking_an_item_off_leaves_no_trace_whatever_its_buffs()
    {
        var kindsWithEffect = 0;
        foreach (var kind in Enum.GetValues<ItemBuffType>())
        {
            var before = Numbers();
            _profile.EquipSwitchItem(Piece(ITEM_TYPE.Ring, ITEM_RARITY.Rare, new ItemBuff { buffType = kind, chiSoBuff = 0.25f, extraBuff = 0.5f }));
            var changed = Changed(before).ToList();
            Assert.Contains("playerDMG", changed);
            kindsWithEffect += changed.Count > 1 ? 1 : 0;

            _profile.RemoveSwitchItem((int)ITEM_TYPE.Ring);
            Assert.Empty(Changed(before));
        }
        Assert.Equal(107, kindsWithEffect);
    }

    [Fact]
    public void What_two_pieces_give_stays_while_one_of_them_is_worn()
    {
        var life = new ItemBuff { buffType = ItemBuffType.HoiMauTheoGiay, chiSoBuff = 0.02f };
        _profile.EquipSwitchItem(Piece(ITEM_TYPE.Armor, ITEM_RARITY.Rare, life));
        _profile.EquipSwitchItem(Piece(ITEM_TYPE.Belt, ITEM_RARITY.Rare, life));
        Assert.Equal((true, 0.04f), (_profile.isHoiMauTheoGiay, _profile.hoiMauTheoGiayRate));
        _profile.RemoveSwitchItem((int)ITEM_TYPE.Belt);
        Assert.Equal((true, 0.02f), (_profile.isHoiMauTheoGiay, _profile.hoiMauTheoGiayRate));
    }

    /// <summary>Ten percent written in the data is a tenth of the hit points, not ten times as many.</summary>
    [Fact]
    public void Sure_criticals_begin_at_the_share_that_the_item_names()
    {
        var line = new ItemBuff { buffType = ItemBuffType.MauDuoiTangCritTramPhanTram, chiSoTrenDuoiPhanTram = 20 };
        _profile.EquipSwitchItem(Piece(ITEM_TYPE.Ring, ITEM_RARITY.Rare, line));
        Assert.Equal(0.2f, _profile.mauDuoiCritTramPhanTramPercentage);
    }

    [Theory]
    [InlineData(0.3f, "Attack +30%.")]
    [InlineData(0.025f, "Attack +2.5%.")]
    public void A_gift_says_its_share_without_the_odd_end_of_a_float(float share, string read) =>
        Assert.Equal(read, BuffTexts.Of(new ItemBuff { buffType = ItemBuffType.TangAttack, chiSoBuff = share }));

    [Theory]
    [InlineData(ITEM_RARITY.Common, 0)]
    [InlineData(ITEM_RARITY.Uncommon, 0)]
    [InlineData(ITEM_RARITY.Rare, 1)]
    [InlineData(ITEM_RARITY.Unique, 4)]
    public void Each_rarity_opens_one_more_line(ITEM_RARITY rarity, int lines)
    {
        var line = new ItemBuff { buffType = ItemBuffType.TangHP, chiSoBuff = 1 };
        _profile.talentIncreaseEquipment = 5;
        _profile.EquipSwitchItem(Piece(ITEM_TYPE.Weapon, rarity, line, line, line, line, line));

        Assert.Equal(lines, _profile.extraHPRate);
        Assert.Equal((115, 0.2f, WEAPON_TYPE.Kunai), (_profile.playerDMG, _profile.attackSpeed, _profile.weaponType));
    }

    [Fact]
    public void Eight_pieces_of_one_rarity_make_a_set()
    {
        for (var slot = ITEM_TYPE.Weapon; slot <= ITEM_TYPE.Headgear; slot++)
        {
            Assert.Equal(0, _profile.GetAccuracySet());
            _profile.EquipSwitchItem(Piece(slot, ITEM_RARITY.Epic));
        }
        Assert.Equal((_profile.fullSetAccuracyBonus[3], 8), (_profile.GetAccuracySet(), _profile.GetPlayerEquipCount()));
    }

    [Theory]
    [InlineData("1231", "equipped Rare Glove 1")]
    [InlineData("02124", "Rare Select_Necklace_Rare 4")]
    [InlineData("1302", "equipped Epic Weapon 2")]
    [InlineData("12", "nothing")]
    [InlineData("1x31", "nothing")]
    [InlineData("0931", "nothing")]
    [InlineData("05320", "nothing")]
    public void An_item_is_read_from_its_digits(string digits, string expected)
    {
        var read = new ItemSave { i = digits }.TryRead(out var item);
        Assert.Equal(expected, read ? $"{(item.isEquiped ? "equipped " : "")}{item.rare} {item.type} {item.itemStyle}" : "nothing");
        if (read)
            Assert.Equal(digits, new ItemSave(item).i);
    }

    [Fact]
    public void A_saved_item_that_there_isnt_is_left_out_and_one_that_cannot_be_worn_is_taken_off()
    {
        Piece(ITEM_TYPE.Weapon, ITEM_RARITY.Common);
        CloudSaving.SetBool(CloudSaving.FIRST_TIME_INVENTORY_CHECK, true);
        CloudSaving.SetString(CloudSaving.INVENTORY, """[{"i":"1100"},null,{"i":"12"},{"i":"12124"},{"i":"1109"},{}]""");

        CloudSaving.LoadInventory();
        Assert.Equal(["02124", "1100"], _inventory.itemList.Select(item => new ItemSave(item).i).Order());
        Assert.Equal((1, 110), (_profile.GetPlayerEquipCount(), _profile.playerDMG));
    }

    /// <summary>A scene without the equipment's data must not undress the hero for all later ones.</summary>
    [Fact]
    public void What_was_worn_stays_marked_while_its_data_are_missing()
    {
        CloudSaving.SetBool(CloudSaving.FIRST_TIME_INVENTORY_CHECK, true);
        CloudSaving.SetString(CloudSaving.INVENTORY, """[{"i":"1302"}]""");

        CloudSaving.LoadInventory();
        CloudSaving.SaveInventory();
        Assert.Equal(0, _profile.GetPlayerEquipCount());
        Assert.Contains("1302", CloudSaving.GetString(CloudSaving.INVENTORY));
    }

    [Fact]
    public void A_full_purse_stays_full()
    {
        _profile.IncreaseGold(int.MaxValue);
        _profile.IncreaseGold(1);
        Assert.Equal(int.MaxValue, _profile.playerGold);
    }

    private Item Piece(ITEM_TYPE slot, ITEM_RARITY rarity, params ItemBuff[] lines)
    {
        var style = new ItemData { mainStats = [100, 100, 100, 100, 100, 100], attackSpeed = 0.2f, itemInfo = new ItemInfo { itemBuff = lines } };
        ItemData[] styles = [style];
        (_inventory.weaponData, _inventory.armorData, _inventory.beltData, _inventory.gloveData) = (styles, styles, styles, styles);
        (_inventory.necklaceData, _inventory.ringData, _inventory.talismanData, _inventory.headgearData) = (styles, styles, styles, styles);
        return new Item(rarity) { type = slot, itemStyle = 0 };
    }

    private Dictionary<string, double> Numbers() => typeof(CharacterStats)
        .GetFields(BindingFlags.Instance | BindingFlags.Public)
        .Where(field => field.FieldType.IsPrimitive)
        .ToDictionary(field => field.Name, field => Convert.ToDouble(field.GetValue(_profile)));

    private IEnumerable<string> Changed(Dictionary<string, double> before) =>
        Numbers().Where(now => Math.Abs(now.Value - before[now.Key]) > 1e-5).Select(now => now.Key);
}
