namespace Duskfable.Game;

/// <summary>Something in the shop: its name, a sentence about it, and its price as the store writes it.</summary>
public class Ware
{
    public string name = "", line = "", Price = "";
}
