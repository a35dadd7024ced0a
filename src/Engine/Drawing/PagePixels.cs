using System.IO.MemoryMappedFiles;

namespace Wickward.Engine;

/// <summary>
/// The pixels of a page between file and graphics card, in memory of their own from the system, which goes back at once:
/// the managed heap would keep pieces of this size for the process.
/// </summary>
sealed unsafe class PagePixels : IDisposable
{
    readonly MemoryMappedFile m_memory;
    readonly MemoryMappedViewAccessor m_view;

    public byte* First { get; }

    public PagePixels(SpritePage page)
    {
        var size = page.Width * page.Height * 4;
        m_memory = MemoryMappedFile.CreateNew(null, size);
        m_view = m_memory.CreateViewAccessor(0, size);
        byte* first = null;
        m_view.SafeMemoryMappedViewHandle.AcquirePointer(ref first);
        First = first + m_view.PointerOffset;
        try { page.ReadPixels(new Span<byte>(First, size)); }
        catch
        {
            Dispose();
            throw;
        }
    }

    public void Dispose()
    {
        m_view.SafeMemoryMappedViewHandle.ReleasePointer();
        m_view.Dispose();
        m_memory.Dispose();
    }
}
