namespace Duskfable.Game;

/// <summary>An item as it is saved: the digits of equipped, rarity, slot type and style.</summary>
public class ItemSave
{
    public string i = "";

    public ItemSave()
    {
    }

    public ItemSave(Item item) => i = $"{(item.isEquiped ? 1 : 0)}{(int)item.rare}{(int)item.type}{item.itemStyle}";

    /// <summary>The item, marked equipped when it was; false for digits that name none.</summary>
    public bool TryRead(out Item item)
    {
        item = null!;
        if (i is not { Length: 4 or 5 } || !i.All(char.IsAsciiDigit))
            return false;

        var type = i.Length == 5 ? Digit(2) * 10 + Digit(3) : Digit(2);
        if (Digit(1) > (int)ITEM_RARITY.Unique || !Enum.IsDefined((ITEM_TYPE)type))
            return false;

        item = new Item((ITEM_RARITY)Digit(1)) { type = (ITEM_TYPE)type, itemStyle = Digit(i.Length - 1), isEquiped = i[0] == '1' };
        return true;
    }

    private int Digit(int place) => i[place] - '0';
}
