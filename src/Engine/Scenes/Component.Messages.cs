namespace Duskfable.Engine.Scenes;

/// <summary>Operations called by their name.</summary>
public abstract partial class Component
{
    /// <summary>
    /// Calls one of this component's operations; one that it does not have is an error line, and so is a failure inside it.
    /// </summary>
    internal void Call(string operation, object? argument = null)
    {
        if (!Receive(operation, argument))
            Log.Error($"{GetType().Name} of {Name} has no operation \"{operation}\"{(argument is null ? "" : $" that takes {argument}")}.", this);
    }

    /// <summary>Calls an operation if there is one. What goes wrong inside it is logged.</summary>
    internal bool Receive(string operation, object? argument)
    {
        try
        {
            return Operation.Find(GetType(), operation)?.Call(this, argument) ?? false;
        }
        catch (Exception error)
        {
            Log.Fault(error, this);
            return true;
        }
    }
}
